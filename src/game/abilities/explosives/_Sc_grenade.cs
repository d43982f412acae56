/*
 * Runs a reusable grenade from ManualStart until End switches it off. Each frame it follows its
 * anchor if it has one, moves along a speed curve and then looks for a wall ahead. The fuse calls
 * destroyGrenade, which picks a corrupted blast, a fire zone or a plain explosion. Contacts
 * handled elsewhere act on it through StickTo, canMove and activateMolotov, and read destroyed to
 * see whether it is spent.
 */
namespace Korvan.Game;

/// <summary>A thrown grenade or fire flask, the player's or an enemy's. It slides, bounces or sticks until its fuse ends.</summary>
public sealed class _Sc_grenade : Explosive
{
    private const int VisualChild = 3;
    private const float FireDamage = 20;

    public _Sc_simpleAudioEvent? exploCorronpueSound;
    public Template? bounceFeedback;
    public Entity feedbackSpawnPoint = null!;
    public float raycastDist = 1;
    public Curve speedCurve = Curve.Constant(1);

    /// <summary>The curve that a flask follows after a bounce.</summary>
    public Curve speedCurve2 = Curve.Constant(1);
    public float speedOnCurve = 2;
    public float speedOnCurve2 = 2;
    public bool canMove = true;
    public bool alreadyStuck;
    public RigData? grenadeSkeleton;
    public RigData? grenadePoisonSkeleton;
    public RigData? grenadeStunSkeleton;
    public RigData? molotovSkeleton;
    public float bounceDampen = 2;
    public _Sc_rotateinOneDirection _rotateScript = null!;
    public _Sc_SpawnTrailFx? _spawnTrail;

    public bool isMolotov;
    public float speed = 1;
    public float damage = 1;
    public float lifetime = 5;
    public bool canDot;
    public bool canStun;
    public float dotDamage;
    public float dotTime;
    public float stunTime;
    public bool canPushback;
    public float pushbackForce;
    public int bounceNumber;
    public bool isStickyWall;
    public bool isStickyEnm;
    public bool isMiniGrenade;
    public bool destroyed;

    /// <summary>The enemy that threw it.</summary>
    public _Sc_CharaHealthOpti? enmSource;

    /// <summary>
    /// The speed as thrown. Travel overwrites speed each frame, so scaling speed itself would
    /// compound the curve.
    /// </summary>
    private float baseSpeed;

    private float timeInMovement;
    private bool useDampedSpeed;
    private Entity? anchor;

    /// <summary>Starts a throw, once the thrower has written the fields and activated the object.</summary>
    public void ManualStart()
    {
        baseSpeed = speed;
        var rig = Entity[VisualChild].Require<Rig>();
        // The flask look wins over stun, and stun over poison. If the chosen data is missing, the
        // rig keeps what it has.
        rig.Data =
            (
                isMolotov ? molotovSkeleton
                : canStun ? grenadeStunSkeleton
                : canDot ? grenadePoisonSkeleton
                : grenadeSkeleton
            ) ?? rig.Data;
        // Must come before RunAfter: it clears a fuse left from the last throw, and placed later
        // it would stop the new one too.
        StopAll();
        RunAfter(lifetime, destroyGrenade);
        DropAnchor();
        timeInMovement = 0;
        canMove = true;
        alreadyStuck = destroyed = useDampedSpeed = false;
        _rotateScript.ManualStart();
        _spawnTrail?.ManualStart();
    }

    /// <summary>Stops, and follows an anchor. It is not the anchor's child, so its fuse outlives whatever carries that.</summary>
    public void StickTo(Entity newAnchor) => (anchor, alreadyStuck, canMove) = (newAnchor, true, false);

    public void destroyGrenade()
    {
        // Poison takes precedence over fire: a poisoned flask whose canDamagePlayerSource is false
        // falls through to the plain explosion.
        if (canDot && canDamagePlayerSource)
            Corrupt();
        else if (isMolotov && !canDot)
            activateMolotov();
        else
            ActivateExplosion(Entity);
        // On the flask path End has already run inside activateMolotov, which is also called
        // directly on contact. A second run sets the same values again.
        End();
    }

    public void ActivateExplosion(Entity spawn) =>
        Explode(
            spawn,
            Blast(damage, canPushback, pushbackForce),
            Inflicting(canStun, stunTime, canDot, dotDamage, dotTime),
            isMiniGrenade
        )
            ?.getEnemyHealthRef(enmSource);

    public void activateMolotov()
    {
        Effects.Play(EffectTags.MolotovBreakFx, Position);
        // The zone burns for the fixed FireDamage of 20, whatever the grenade's own damage is.
        Effects.Place(EffectTags.DamageAoeObj, Position)?[0].Require<_Sc_damageZone>().manualStart(FireDamage);
        End();
    }

    protected override void OnFrame()
    {
        // Once the anchor is inactive it is dropped, and the grenade rests where it last was,
        // because canMove stays false.
        if (anchor != null && anchor.ActiveInScene)
            Entity.Position = anchor.Position;
        else
            DropAnchor();
        if (canMove)
            Travel();
        if (alreadyStuck || !AbilityHits.WallAhead(Entity, raycastDist, out var wall))
            return;
        // With bounceNumber 1 the first wall turns the grenade and the second stops it. A negative
        // count does neither.
        if (bounceNumber > 0)
            Bounce(wall.Normal);
        else if (bounceNumber == 0)
            canMove = false;
    }

    /// <summary>
    /// Covers deactivation from any cause, so that no anchor is left behind on its carrier.
    /// </summary>
    protected override void OnDeactivated() => DropAnchor();

    private void Travel()
    {
        timeInMovement += (useDampedSpeed ? speedOnCurve2 : speedOnCurve) * Time.Delta;
        // After a flask's bounce, a baseSpeed of 10, a curve value of 1 and a bounceDampen of 2
        // give a speed of 5.
        speed = useDampedSpeed
            ? speedCurve2.Evaluate(timeInMovement) * baseSpeed / bounceDampen
            : speedCurve.Evaluate(timeInMovement) * baseSpeed;
        Entity.Position += Entity.Right * (speed * Time.Delta);
    }

    private void Bounce(Vector2 normal)
    {
        bounceFeedback?.Spawn(feedbackSpawnPoint.Position, feedbackSpawnPoint.Angle);
        // Movement follows Entity.Right, so turning the entity is what changes its course: heading
        // (1, 0) against a normal of (-1, 0) becomes (-1, 0).
        Entity.Angle = Vector2.Reflect(Entity.Right, normal).Angle();
        // Only a flask restarts its curve time and changes to the second curve. Other grenades
        // carry on along the first from where they were.
        if (isMolotov)
            (timeInMovement, useDampedSpeed, canMove) = (0, true, true);
        bounceNumber--;
    }

    private void Corrupt()
    {
        if (CorruptedBlast.SetOff(Position, enmSource))
            exploCorronpueSound.PlayAt(Position);
    }

    private void End()
    {
        destroyed = true;
        if (_spawnTrail != null)
            _spawnTrail.canRun = false;
        Entity.Active = false;
    }

    private void DropAnchor()
    {
        // The grenade owns its anchor, though the anchor is a child of the carrier, so it has to
        // be destroyed here.
        if (anchor != null)
            anchor.Destroy();
        anchor = null;
    }
}
