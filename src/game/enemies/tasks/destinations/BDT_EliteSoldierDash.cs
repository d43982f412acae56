namespace Korvan.Game;

/// <summary>Picks a dash path that no obstacle blocks.</summary>
public sealed class BDT_EliteSoldierDash : DashPathTask
{
    /// <summary>The target must be in view from the path's end.</summary>
    public bool doSecondCheck = true;

    protected override bool Blocks(RayHit hit) => hit.IsObstacle();

    protected override bool HidesTarget(Vector2 end) => doSecondCheck && base.HidesTarget(end);
}
