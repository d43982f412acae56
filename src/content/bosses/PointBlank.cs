namespace Korvan.Content;

/// <summary>Draws a large body's muzzles in while the player is nearer than they are, or its shots would start behind them.</summary>
public sealed class PointBlank(EnemyBody body) : Component
{
    private const float Gap = 2;
    private const float LeastShare = 0.05f;

    protected override void OnFrame()
    {
        if (!Sc_Cerveau.Exists)
            return;
        float room = Entity.DistanceTo(Sc_Cerveau.instance.Entity) - Gap;
        var scale = new Vector2(Math.Clamp(room / body.Reach, LeastShare, 1));
        foreach (var gun in body.Guns)
            gun.spawnPoint.Parent!.Parent!.LocalScale = scale;
    }
}
