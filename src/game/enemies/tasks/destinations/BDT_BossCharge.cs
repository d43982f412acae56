namespace Korvan.Game;

/// <summary>Finds the wall ahead of a charging boss.</summary>
public sealed class BDT_BossCharge : AiAction
{
    private const float Reach = 500;

    public Entity origin = null!;
    public LayerMask laserlayerMask = LayerMask.None;

    /// <summary>Is moved to the wall.</summary>
    public Entity target = null!;
    public Shared<Vector2> destination = Vector2.Zero;

    protected override void Act()
    {
        var hitN = Probe.Ahead(origin, Reach, laserlayerMask);
        if (hitN)
            target.Position = destination.Value = hitN.Point;
    }
}
