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
        if (Stuns(other.Entity))
            Stun();
        if (other.Entity.Tag == Tags.Intios)
            Turret.launchDeath();
    }

    private static bool Stuns(Entity touched) =>
        touched.Get<_Sc_explosion>() is { CanStun: true }
        || (touched.Layer == Layers.PlayerProj && touched.Parent?.Get<_Sc_pistolBullet>() is { bulletCanStun: true });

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
