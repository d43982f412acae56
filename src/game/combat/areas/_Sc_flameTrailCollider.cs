namespace Korvan.Game;

/// <summary>A burning patch of a flame trail. The ticks belong to the health of the enemy that stands in it.</summary>
public sealed class _Sc_flameTrailCollider : Component
{
    public float lifetime = 5;
    public float damageValue = 1;
    public float damageInterval = 1;
    public float critChance = 1;
    public float critBoost = 1;
    public bool isDot;
    public bool isStun;

    /// <summary>Meant for the player, so that it leaves enemies alone.</summary>
    public bool canDamagePlayer = true;

    private Action? burnOut;

    public void ManualStart()
    {
        StopAll();
        RunAfter(lifetime, burnOut ??= desactivateFlame);
    }

    public void desactivateFlame() => Entity.Active = false;

    protected override void OnDeactivated()
    {
        if (_Sc_FlameTrailManager.Exists)
            _Sc_FlameTrailManager.instance.updateList(false, this);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (canDamagePlayer || other.Entity.Layer != Layers.EnemyTrigger)
            return;
        if (other.Entity.Tag != Tags.HandBox)
        {
            other
                .OnParent<_Sc_CharaHealthOpti>()
                ?.launchAoeDamageLoop(damageValue, damageInterval, critChance, critBoost, false);
            return;
        }
        var hand = other.Require<_Sc_VeruvuHandHealthData>();
        hand._bossHealth?.launchAoeDamageLoop(
            damageValue,
            damageInterval,
            BossHands.CritChance,
            BossHands.CritBonus,
            true
        );
        hand.loopDamage(damageValue * hand.damageMultiplicator, isDot, isStun, true, damageInterval);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (!canDamagePlayer && other.Entity.Layer == Layers.EnemyTrigger)
        {
            var burning =
                other.Entity.Tag == Tags.HandBox
                    ? other.Require<_Sc_VeruvuHandHealthData>()._bossHealth
                    : other.OnParent<_Sc_CharaHealthOpti>();
            burning?.removeFlamme();
        }
        else if (canDamagePlayer && other.Entity.Layer == Layers.Player)
        {
            other.OnParent<_Sc_piloteHealth>()?.isInAoeDmg = false;
            other.OnParent<_Sc_CharaHealthOpti>()?.isInAoeDmg = false;
            other.OnParent<_Sc_energieRobot>()?.isInAoeDmg = false;
        }
    }
}
