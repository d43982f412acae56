namespace Korvan.Content;

/// <summary>The idle life of scenery: a wheel that turns, a flame that flutters.</summary>
public sealed class SceneryMotion : Component
{
    private const float FlutterSpeed = 11;
    private const float LeanPerFlutter = 40;

    private readonly float phase = Rng.Visual.Range(0f, 100f);

    /// <summary>In degrees a second.</summary>
    public float Spin { get; init; }

    /// <summary>The share by which it stretches and shrinks.</summary>
    public float Flutter { get; init; }

    protected override void OnFrame()
    {
        float time = Time.Now + phase;
        float wave = 0.6f * MathF.Sin(time * FlutterSpeed) + 0.4f * MathF.Sin(time * FlutterSpeed * 1.7f);
        Entity.LocalScale = Vector2.One + new Vector2(-0.5f, 1) * (wave * Flutter);
        Entity.LocalAngle = Spin * time + MathF.Sin(time * FlutterSpeed * 0.4f) * Flutter * LeanPerFlutter;
    }
}
