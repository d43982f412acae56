namespace Korvan.Game;

/// <summary>A missile, the second child, that falls onto the first child and shakes on impact.</summary>
public sealed class _Sc_missileMovement : Component
{
    /// <summary>In units for each frame.</summary>
    public float speed;

    private bool impactDone;

    protected override void OnFrame()
    {
        Entity impact = Entity[0],
            missile = Entity[1];
        if (Vector2.DistanceSquared(missile.Position, impact.Position) >= 1e-10f)
        {
            missile.Position = Maths.MoveTowards(missile.Position, impact.Position, speed);
            return;
        }
        if (impactDone)
            return;
        impactDone = true;
        missile.Get<Animator>()?.SetBool("crash", true);
        Entity.ShakeScale(0.15f, strength: -0.25f, vibrato: 15, randomness: 60);
        Entity.ShakePosition(0.15f, strength: 0.15f, vibrato: 25, randomness: 60);
    }
}
