namespace Korvan.Game;

/// <summary>The convulsions of Virivavo's change of body.</summary>
public sealed class _Sc_VirivavoTransfoFeedback : Component
{
    private static readonly Tremor[] Tremors =
    [
        new(0, 0, 5, 1, Pause: 1.4f),
        new(0.4f, 0.583f, 0.5f, 4.5f, Pause: 1.25f),
        new(0.4f, 0.75f, 0.5f, 5, Pause: 1.65f),
        new(0.4f, 0.75f, 0.5f, 3.5f, Pause: 1.45f),
    ];

    public Entity virivavoSkel = null!;

    public void manualStart() => Run(Convulse());

    private IEnumerator<Wait> Convulse()
    {
        foreach (var tremor in Tremors)
            yield return tremor.Play(virivavoSkel);

        Tremor.ShakeCamera(0.5f, 3.5f);
        Tweens.Kill(virivavoSkel);
        virivavoSkel.LocalScale = Vector2.One;
    }
}
