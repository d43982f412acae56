namespace Korvan.Content;

/// <summary>
/// Lets an enemy's shot that flies up the picture leave from behind whoever fires it, and not from in front of the face.
/// Once it is clear of the figure it is over everything, like any other.
/// </summary>
public sealed class BehindShooter(_Sc_pistolBullet shot, params Renderer[] looks) : Component
{
    /// <summary>A shot that takes longer hangs about its shooter, and must be seen.</summary>
    private const float LongestSeconds = 1;

    private const float ShotRadius = 1.3f;

    private float firedAt;

    protected override void OnEnabled()
    {
        firedAt = Time.Now;
        DrawIn(SortingLayer.Midground);
    }

    protected override void OnLateFrame()
    {
        if (shot.fromBody && Time.Now - firedAt < LongestSeconds && IsBehind(shot.enemySource))
            return;
        DrawIn(SortingLayer.Alerts);
        Enabled = false;
    }

    // The next shot from the pool begins anew.
    protected override void OnDeactivated() => Enabled = true;

    private bool IsBehind(_Sc_CharaHealthOpti? shooter)
    {
        if (shooter == null || shooter.Get<_Sc_EnemyState>() is not { } state)
            return false;
        var way = Entity.Position - shooter.Position;
        return way.Y > MathF.Abs(way.X) / 2
            && state.skeletonAnimationScript.Renderer.Silhouette.Grown(ShotRadius).Contains(Entity.Position);
    }

    private void DrawIn(SortingLayer layer)
    {
        foreach (var look in looks)
            look.SortingLayer = layer;
    }
}
