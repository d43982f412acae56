namespace Korvan.Game;

// Straight flight moves the entity; steered flight goes through the body.
public sealed partial class _Sc_pistolBullet
{
    private const float sizeLimit = 3;
    private const float GrowthRate = 1.75f;
    private const float BoomerangPull = 0.5f;

    /// <summary>The turn rate gained in each second of a return, so that no boomerang circles the player for ever.</summary>
    private const float BoomerangTightening = 500;
    private const float ArrivalReach = 2;
    private const float WallClearance = 0.5f;
    private const float SpinningWallGrace = 0.05f;

    /// <summary>How far ahead a bouncing shot looks for a wall.</summary>
    public float distance = 2;
    public LayerMask classiclayer = Masks.Bounce;
    public LayerMask enemyBounceLayer = Masks.BounceOffEnemies;
    public string? bounceFeedbackFx;
    public Entity? feedBackSpawnPoint2;

    public LayerMask railLayer = Masks.Rail;
    public float railCastRange = 10;
    public float shakeDuration = 0.125f;
    public float intensity = 1;
    public int shakeVibrato = 75;
    public float shakeRandomness = 90;

    public Curve scaleCurve = TheftShrink;
    public float totalShrinkTime = 1;
    public float shrinkSpeed = 1;

    private static Curve TheftShrink { get; } = Curve.Linear((0, 1), (1, 0.3f), (2, 0));

    private Vector2 Heading => doesntReverseFlip ? givenDirectionRay : Entity.Right;

    /// <summary>Reflects the direction <paramref name="newRay"/> off the surface of a hit, and uses up one bounce.</summary>
    public void bounceFunction(Vector2 newRay, RayHit newHit)
    {
        if (isSnakeHoming)
            homingPause();
        if (spinning)
            Run(dontdestroyOnWallCoroutine());
        if (bounceDamage > 0)
            bulletDamage *= bounceDamage;
        if (bounceFeedbackFx is not null)
            Effects.PlayAt(bounceFeedbackFx, feedBackSpawnPoint2 ?? Entity)?.Get<_Sc_feedBackLifeTime>()?.Activation();
        if (isImmortal)
            playerTrigger?.DeathEffectExteriorCall();
        var reflected = Vector2.Reflect(newRay, newHit.Normal);
        if (doesntReverseFlip)
            givenDirection = givenDirectionRay = reflected;
        else
            Entity.Angle = reflected.Angle();
        KeepUpright();
        bulletBounceNumber--;
    }

    /// <summary>Bounces off a hurt box, also one that the shot only grazed and so never saw ahead.</summary>
    public void BounceOffEnemy(Collider hurtBox)
    {
        if (savedEnmHit.Collider != hurtBox)
        {
            savedEnmRay = Heading;
            savedEnmHit = new(hurtBox, Position, (Position - hurtBox.Bounds.Centre).Normalized(), 0);
        }
        bounceFunction(savedEnmRay, savedEnmHit);
    }

    /// <summary>
    /// Moves back to where the shot met a wall. A fast one is well inside by the time it hears of the contact, and its
    /// fragments and lasers would start there.
    /// </summary>
    public void BackOutOf(Collider wall)
    {
        var heading = Heading;
        float reach = bulletSpeed * (Time.FixedStep + Time.Delta) + WallClearance;
        var hit = Physics.Ray(Position - heading * reach, heading, reach + WallClearance, Masks.Walls);
        if (hit.Collider == wall && hit.Distance > 0)
            Position = hit.Point - heading * WallClearance;
    }

    /// <summary>Leaves an orbit and flies on as an ordinary shot.</summary>
    public void exitOrbits()
    {
        isGravitatng = false;
        destroyOnWall = true;
        bulletSpeed = originalSpeed;
    }

    /// <summary>Stops the shot dead, for good.</summary>
    public void StopBullet()
    {
        origiginalBulletSpeed = bulletSpeed = 0;
        hasAcceleration = false;
        _sc_accelerationProj?.stopCurve();
    }

    protected override void OnFrame()
    {
        float delta = Time.Delta;
        if (bulletIsSet)
            Fly(delta);
        else
            Advance(Vector2.UnitX, delta);
        if (belligerentForce > 0 && bulletCanGrow && bulletDamage <= belligerentCap)
            bulletDamage += belligerentForce * originalDamage * delta;
    }

    private void Fly(float delta)
    {
        if (bulletGrowingBullet)
            Grow(delta);
        if (shurikenRandomTrue)
            TendStandingBlade();
        if (spinning)
            Hull.LocalAngle += spinSpeed * delta;
        // One that has ended would strike the first mark laid for the next.
        if (isRailing && !isDying)
            FollowRail(delta);
        if (boomerangActive && IsPresent(playerBoomerangTarget))
            ComeHome(playerBoomerangTarget.Position, delta);
        Move(delta);
        if (bulletBounceNumber > 0 && !isGravitatng)
            LookAhead(delta);
        else if (bulletBounceNumber < originalBounceNumber)
            EndInsideWall();
        if (canShrink)
            Shrink(delta);
    }

    private void ComeHome(Vector2 player, float delta)
    {
        bulletRotatingSpeed += BoomerangTightening * delta;
        Entity.Angle = Maths.TurnTowards(Entity.Angle, (player - Position).Angle(), bulletRotatingSpeed * delta);
        rb?.Velocity = Entity.Right * (bulletSpeed * BoomerangPull);
        // One that turned back inside the player's catch never enters it.
        if (bulletSpeed > 0 && Vector2.Distance(player, Position) < ArrivalReach)
            playerTrigger?.DestroyBullet(enemy: null);
    }

    private void Move(float delta)
    {
        if (boomerangObjectactive)
        {
            if (IsPresent(boomerangObjectTarget))
                Chase(boomerangObjectTarget.Position, bulletSpeed);
        }
        else if (!bulletHoming)
        {
            if (canMove && !isDoingShuriken && (!isMaghShuriken || maghShurikenActive))
                Advance(doesntReverseFlip ? givenDirection : Vector2.UnitX, delta);
        }
        else if (!isGravitatng)
        {
            Home(delta);
        }
    }

    private void Advance(Vector2 localDirection, float delta)
    {
        if (bulletSpeed != 0)
            Entity.MoveLocally(localDirection * (bulletSpeed * delta));
    }

    private void Chase(Vector2 point, float speed)
    {
        if (rb is null)
            return;
        float side = Maths.Cross(Entity.Right, (point - Position).Normalized());
        if (side == 0)
            bulletRotatingSpeed = 0;
        rb.AngularVelocity = MathF.Sign(side) * bulletRotatingSpeed;
        rb.Velocity = Entity.Right * speed;
    }

    private void Halt()
    {
        rb?.Velocity = Vector2.Zero;
        rb?.AngularVelocity = 0;
    }

    private void Grow(float delta)
    {
        float limit = isGravitatng ? sizeLimit / 2 : sizeLimit;
        var scale = Entity.LocalScale;
        if (scale.X < limit && scale.Y < limit)
            Entity.LocalScale = scale + new Vector2(GrowthRate * delta);
    }

    private void Shrink(float delta)
    {
        if (currentTimeShrink >= totalShrinkTime && Entity.LocalScale.X <= 1)
        {
            Entity.LocalScale = Vector2.One;
            (canShrink, currentTimeShrink) = (false, 0);
            return;
        }
        currentTimeShrink += shrinkSpeed * bulletSizeMultiplier * delta;
        Entity.LocalScale = bulletShrinkBasis * scaleCurve.Evaluate(currentTimeShrink);
    }

    /// <summary>Never less than the next move, or a fast shot would be past a thing before it saw it.</summary>
    private float Sight(float range, float delta) => MathF.Max(range, bulletSpeed * delta);

    private void LookAhead(float delta)
    {
        var heading = Heading;

        var hit = Physics.Ray(Position, heading, Sight(distance, delta), enemyBounce ? enemyBounceLayer : classiclayer);
        if (!hit)
            return;
        if (hit.Entity.Tag is Tags.Wall or Tags.Door or Tags.Chest)
            bounceFunction(heading, hit);
        else if (hit.Entity.Tag == Tags.Enemy)
            (savedEnmRay, savedEnmHit) = (heading, hit);
    }

    /// <summary>A wall that the shot touched while it could still bounce raises no second contact.</summary>
    private void EndInsideWall()
    {
        if (isDying || !canCollide)
            return;
        var hit = Physics.Ray(Position, Heading, WallClearance, Masks.Walls);
        if (hit.HasTag(Tags.Wall, Tags.Door) && hit.Distance == 0)
            playerTrigger?.colidedWithWall(hit.Collider, fromShuriken: false);
    }

    private void FollowRail(float delta)
    {
        var origin = Entity.Find(ShotLayout.RailOrigin) ?? Entity;
        var railrayCast = Physics.Ray(origin.Position, origin.Right, Sight(railCastRange, delta), railLayer);
        if (!railrayCast || railrayCast.Entity is not { Tag: Tags.RailMark } mark)
            return;
        mark.Get<_Sc_RailMarkAnimState>()?.SetSate(_Sc_RailMarkAnimState.Struck);
        _Sc_screenShakeTween.instance.Shake(shakeDuration, intensity, shakeVibrato, shakeRandomness);
        Effects.Play(EffectTags.RailHitFx, mark.Position);
        if (_Sc_RailTargetManager.instance.getDestination(railLevel) is { } next)
        {
            railLevel++;
            Entity.Face(next.Position);
            // The next mark may lie within this very move.
            FollowRail(delta);
            return;
        }
        _Sc_RailTargetManager.instance.clearList();
        launchDestroyBullet();
    }

    private IEnumerator<Wait> dontdestroyOnWallCoroutine()
    {
        destroyOnWall = false;
        yield return Wait.Seconds(SpinningWallGrace);
        destroyOnWall = true;
    }
}
