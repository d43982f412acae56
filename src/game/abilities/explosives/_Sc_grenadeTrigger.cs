/*
 * Turns contacts on a child object into orders for the parent _Sc_grenade. One contact is checked
 * for sticking, then stopping, then breaking, and may do more than one of these. Breaking deals a
 * direct hit before the flask opens its fire zone.
 */
namespace Korvan.Game;

/// <summary>What a grenade does on contact: it sticks, stops, or breaks if it is a flask.</summary>
public sealed class _Sc_grenadeTrigger : Component
{
    /// <summary>The anchor that a sticky grenade leaves on what it touched.</summary>
    public Template prefabToSpawn = new("Grenade anchor", _ => { });

    /// <summary>An enemy's grenade stops at walls and holes.</summary>
    public bool fromEnemy;

    private _Sc_grenade _sc_grenade = null!;

    protected override void OnCreated() => _sc_grenade = Entity.Parent!.Require<_Sc_grenade>();

    protected override void OnTriggerEnter(Collider other)
    {
        // Breaking sets destroyed, so a flask that touches two enemies together breaks on the
        // first only.
        if (_sc_grenade.destroyed)
            return;
        var touched = other.Entity;
        bool isEnemy = AbilityHits.IsHurtBox(other);
        if (touched.Tag is Tags.Wall or Tags.Hole)
        {
            if (_sc_grenade.isStickyWall)
                Stick(touched);
            if (fromEnemy)
                _sc_grenade.canMove = false;
        }
        // Prefers the skeleton beside the hurt box as carrier, and falls back to the touched
        // entity if there is none.
        if (isEnemy && _sc_grenade.isStickyEnm)
            Stick(touched.Parent?.Find(EnemyLayout.Skeleton) ?? touched);
        if (_sc_grenade.isMolotov && (isEnemy || touched.Tag == Tags.Hole))
            Break(other);
    }

    private void Stick(Entity carrier)
    {
        // The first carrier wins. A second anchor would replace the first in StickTo without
        // destroying it.
        if (_sc_grenade.alreadyStuck)
            return;
        var anchor = prefabToSpawn.Spawn(Position);
        anchor.SetParent(carrier);
        _sc_grenade.StickTo(anchor);
    }

    private void Break(Collider other)
    {
        var flask = _sc_grenade;
        var hit = Hit.Plain(flask.damage) with
        {
            isDot = flask.canDot,
            dotDamages = flask.dotDamage,
            dotDuration = flask.dotTime,
            isStun = flask.canStun,
            stunTime = flask.stunTime,
        };
        if (AbilityHits.HandOf(other) is { } hand)
        {
            // The hand takes scaled damage, so 10 with a multiplier of 1.5 is 15, while the
            // owner's hit below keeps the plain 10 and gets the hands' crit values.
            hand.damageHand(flask.damage * hand.damageMultiplicator, flask.canDot, flask.canStun, crit: true);
            (hit.critChance, hit.critBonus) = (BossHands.CritChance, BossHands.CritBonus);
        }
        AbilityHits.OwnerOf(other)?.DealDamage(hit);
        flask.activateMolotov();
    }
}
