namespace Korvan.Content;

/// <summary>Keeps a readout over a figure's head, also while that rises or stretches, as when it springs up.</summary>
/// <param name="readout">If it has one, nothing is done while it is not shown.</param>
public sealed class OverHead(Rig figure, Canvas? readout = null) : Component
{
    private float? restingHeight;

    /// <summary>The least that is free between the top of the picture and the readout.</summary>
    public float Gap { get; init; } = 0.5f;

    protected override void OnLateFrame()
    {
        if (readout is { Enabled: false })
            return;
        restingHeight ??= Entity.LocalPosition.Y;
        float crown = Vector2.Transform(figure.Crown, figure.Entity.WorldMatrix).Y - Entity.Parent!.Position.Y;
        Entity.LocalPosition = new(0, MathF.Max(restingHeight.Value, crown + Gap));
    }
}
