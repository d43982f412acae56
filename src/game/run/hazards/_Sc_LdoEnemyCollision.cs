/*
 * Passes trigger contacts on this sensor to the _Sc_LdoEnmAttkLoop on its parent entity, which
 * must exist. A stunning contact swaps the sprites and silences that loop for stunTime, and the
 * Intios tag ends the turret through launchDeath. The two tests are independent, so one contact
 * can do both.
 */
namespace Korvan.Game;

/// <summary>The sensor under a turret: a stunning shot or explosion stuns the turret, and Intios destroys it.</summary>
public sealed class _Sc_LdoEnemyCollision : Component
{
    public SpriteRenderer? _activeSprite;
    public SpriteRenderer? _stunSprite;
    public float stunTime;

    private Sequence recovery;

    private _Sc_LdoEnmAttkLoop _loopScript => Entity.Parent!.Require<_Sc_LdoEnmAttkLoop>();

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Layer == Layers.PlayerProj)
        {
            Log.Info("bullet");
            if (other.Entity.Parent?.Get<_Sc_pistolBullet>() != null)
                Log.Info("hasParent");
        }
        if (Stuns(other.Entity))
        {
            Log.Info("stunlaunch");
            Stun();
        }
        if (other.Entity.Tag == Tags.Intios)
        {
            Log.Info("collideIntios");
            _loopScript.launchDeath();
        }
    }

    /// <summary>
    /// The explosion is looked for on the touched entity itself, the bullet on that entity's
    /// parent.
    /// </summary>
    private static bool Stuns(Entity touched) =>
        touched.Get<_Sc_explosion>() is { CanStun: true }
        || (touched.Layer == Layers.PlayerProj && touched.Parent?.Get<_Sc_pistolBullet>() is { bulletCanStun: true });

    private void Stun()
    {
        LookStunned(stunned: true);
        _loopScript.Silence(stunTime);
        // A new stun drops the pending recovery, so the stunned look, like the silence, lasts
        // stunTime from the latest hit.
        recovery.Stop();
        recovery = RunAfter(stunTime, () => LookStunned(stunned: false));
    }

    private void LookStunned(bool stunned)
    {
        Log.Info(stunned ? "stun" : "stunEnd");
        _activeSprite?.Enabled = !stunned;
        _stunSprite?.Enabled = stunned;
    }
}
