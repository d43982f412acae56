namespace Korvan.Game;

/// <summary>The sensor under a turret: a stunning shot or explosion stuns the turret, and Intios destroys it.</summary>
public sealed class _Sc_LdoEnemyCollision : Component
{
    public SpriteRenderer? _activeSprite;
    public SpriteRenderer? _stunSprite;
    public float stunTime;

    private Sequence recovery;

    private _Sc_LdoEnmAttkLoop Turret => Entity.Parent!.Require<_Sc_LdoEnmAttkLoop>();

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Parent is { } source && Stuns(source, other.Entity.Layer))
            Stun();
        if (other.Entity.Tag == Tags.Intios)
            Turret.launchDeath();
    }

    private static bool Stuns(Entity source, int layer) =>
        (layer == Layers.PlayerProj && source.Get<_Sc_pistolBullet>() is { bulletCanStun: true })
        || (layer is Layers.PlayerProj or Layers.Area && source.Get<_Sc_explosion>() is { CanStun: true });

    private void Stun()
    {
        LookStunned(true);
        Turret.Silence(stunTime);
        recovery.Stop();
        recovery = RunAfter(stunTime, () => LookStunned(false));
    }

    private void LookStunned(bool stunned)
    {
        _activeSprite?.Enabled = !stunned;
        _stunSprite?.Enabled = stunned;
    }
}
