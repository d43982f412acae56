namespace Korvan.Game;

// The lasers and chain links that a shot draws from itself.
public sealed partial class _Sc_pistolBullet
{
    private const float WallProbeLength = 500;
    private const float SparkRearmTime = 0.01f;

    public _Sc_audioEvent? laserSound;
    public LayerMask classicLaserlayerMask = Masks.Laser;
    public LayerMask ghostlaserlayerMask = Masks.GhostLaser;

    /// <summary>The reach of a chain link.</summary>
    public float maxDistance;

    private static _Sc_PotentialLaserTargets? _potentialTargets =>
        Sc_Cerveau.Exists ? Sc_Cerveau.instance._sc_PotentialLaserTargets : null;

    private Entity? LaserTarget => bulletHomingChance > 0 ? _potentialTargets?.getRandomtarget() : null;

    /// <summary>Draws one laser: at a target, else back from the surface ahead, else anywhere.</summary>
    public void CreateLaser(Entity? target, bool useHalfCircle)
    {
        var direction =
            target != null ? (target.Position - Position).Normalized()
            : useHalfCircle ? BackFromSurface()
            : Rng.Rules.Direction();
        var mask = bulletDestroyOnEnemy ? classicLaserlayerMask : ghostlaserlayerMask;
        var hit = Physics.Ray(Position, direction, _Sc_LaserShape.Range, mask);
        // From inside a hurt box the laser would end where it starts.
        if (hit && hit.Distance == 0)
            hit = Physics.Ray(Position, direction, _Sc_LaserShape.Range, ghostlaserlayerMask);
        if (!_Sc_LaserShape.EndsOn(hit) && !(hit && hit.Entity.Tag == Tags.ShieldEnemy))
            return;
        Effects.Play(bulletCanDot ? EffectTags.LaserHitPoisonFx : EffectTags.Laserhit, hit.Point);
        _Sc_LaserShape.Fire(
            Entity,
            direction,
            hit,
            mask,
            stats with
            {
                bounceNumber = originalBounceNumber,
            },
            _sc_piloteHealth
        );
    }

    /// <summary>With the chain chip, links the shot to a given object, or else to the nearest chaining shot.</summary>
    public void ChainBullet(bool manualChain, Entity? targetToChain)
    {
        if (!canChain)
            return;
        var target = manualChain ? targetToChain : FindChainPartner();
        if (target == null)
            return;
        var link = Effects
            .Play(enemyProj ? EffectTags.EnmChainLink : EffectTags.ChainLink, Position)
            ?.Get<_Sc_ChainShape>();
        link?.setChainproperties(stats, damagePlayerSent: enemyProj);
        link?.callShapeSet(Entity, target, bulletDamage, enemyProj ? enemySource : null);
    }

    /// <summary>The sparking chip's laser. The shot ends unless <paramref name="immortal"/>.</summary>
    public void laserFromDeath(bool immortal, bool halfCircle)
    {
        if (!canSpark)
            return;
        canSpark = false;
        FireLasers(1, halfCircle);
        if (immortal)
        {
            RunAfter(SparkRearmTime, sparkCorou);
            return;
        }
        launchDestroyBullet();
        if (boomerangActive)
            RunAfter(SparkRearmTime, sparkCorou);
    }

    private void sparkCorou()
    {
        canSpark = true;
        if (!isNaturalField && !isGravitatng && !spiked)
            bulletSpeed = originalSpeed;
    }

    private void FireLasers(int count, bool halfCircle)
    {
        laserSound.PlayFlat();
        for (int i = 0; i < count; i++)
            CreateLaser(LaserTarget, halfCircle);
    }

    private Vector2 BackFromSurface()
    {
        var probe = Entity.Find(ShotLayout.FragmentPoints) ?? Hull;
        var hit = Physics.Ray(probe.Position, Entity.Right, WallProbeLength, classicLaserlayerMask);
        return _Sc_LaserShape.EndsOn(hit) ? _Sc_LaserShape.Scatter(hit.Normal) : Vector2.Zero;
    }

    private Entity? FindChainPartner()
    {
        if (ChainRegistry is not { } registry)
            return null;
        Entity? lastClosestTarget = null;
        foreach (var candidate in registry.targets)
        {
            var other = candidate.Require<_Sc_pistolBullet>();
            if (other == this || (other.isNaturalField && !isNaturalField) || (other.isNaturalSpred && !isNaturalSpred))
                continue;
            float gap = Entity.DistanceTo(candidate);
            if (gap > maxDistance || gap >= lastDistance)
                continue;
            if (candidate == tiedBullet)
            {
                lastDistance = float.MaxValue;
                return null;
            }
            other.tiedBullet = Entity;
            (lastClosestTarget, lastDistance) = (candidate, gap);
        }
        return lastClosestTarget;
    }
}
