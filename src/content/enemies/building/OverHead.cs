namespace Korvan.Content;

/// <summary>Keeps a health bar over a figure's head, also while that stretches, as when it springs up.</summary>
public sealed class OverHead(Rig figure, Canvas bar) : Component
{
    private const float LeastGap = 0.5f;

    private float? restingHeight;

    protected override void OnLateFrame()
    {
        if (!bar.Enabled)
            return;
        restingHeight ??= Entity.LocalPosition.Y;
        float crown = Vector2.Transform(figure.Crown, figure.Entity.WorldMatrix).Y - Entity.Parent!.Position.Y;
        Entity.LocalPosition = new(0, MathF.Max(restingHeight.Value, crown + LeastGap));
    }
}
