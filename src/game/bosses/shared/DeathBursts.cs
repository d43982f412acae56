namespace Korvan.Game;

/// <summary>A boss's death in which bursts go off all over its body, and each makes it jump.</summary>
public abstract class DeathBursts : Component
{
    private const float Punch = 0.15f;

    public int hitFxNumber = 10;

    /// <summary>How far to either side of <see cref="spawnPoint"/> a burst may be.</summary>
    public float hitXPostion = 3;
    public float hitYPostion = 3;
    public Entity spawnPoint = null!;

    /// <summary>The bursts that are still to come.</summary>
    protected int currentHitFx;

    protected void Burst(string effect, float punchSeconds)
    {
        var offset = new Vector2(
            Rng.Visual.Range(-hitXPostion, hitXPostion),
            Rng.Visual.Range(-hitYPostion, hitYPostion)
        );
        Effects.Play(effect, spawnPoint.Position + offset);
        Entity.PunchScale(new(Punch), punchSeconds, vibrato: 15, elasticity: 0);
    }
}
