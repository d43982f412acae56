namespace Korvan.Content;

/// <summary>Builds shots: begin with <see cref="AsPlayerShot"/> or <see cref="AsEnemyShot"/>, and chain what the kind needs.</summary>
/// <remarks>A shot has only the children that it asks for, since every one of them moves with it in every frame.</remarks>
public static class ShotParts
{
    private const float ArmourRadius = 1.9f;
    private const float SideOffset = 1.5f;

    // Counted at the scale to which a shot shrinks as it splits.
    private const float FragmentOffset = 3;
    private const float ReboundOffset = 8;

    private static readonly ChildPath Halo = new(0, 1);
    private static readonly ChildPath SpecialLook = new(0, 2);
    private static readonly ChildPath SidePoints = new(4);
    private static readonly Curve SpeedUp = Curve.Smooth((0, 0.25f), (1, 1.8f));
    private static readonly Curve Swell = Curve.Smooth((0, 0), (0.7f, 1.15f), (1, 1));

    /// <summary>Makes the root a shot of the player's side, without a look.</summary>
    public static _Sc_pistolBullet AsPlayerShot(this Entity root, float radius = 0.9f)
    {
        var shot = root.AsShot(radius, Layers.PlayerProj);
        shot.Hull().Add<_Sc_bulletTrigger>();
        return shot;
    }

    /// <summary>Makes the root an enemy's shot, without a look.</summary>
    public static _Sc_pistolBullet AsEnemyShot(this Entity root, float radius = 0.95f)
    {
        var shot = root.AsShot(radius, Layers.EnemyProj);
        root.Tag = Tags.EnnemyDamage;
        shot.enemyProj = true;
        shot.Hull().Add<_Sc_bulletTriggerEnemy>();
        return shot;
    }

    /// <summary>The ordinary look: a picture that points right, over a glow and perhaps a tail.</summary>
    public static _Sc_pistolBullet Wearing(
        this _Sc_pistolBullet shot,
        string picture,
        string? tail = null,
        float size = 1
    )
    {
        // The player's shots pass behind the actors, but over the blasts and smoke there.
        var (layer, order) = shot.enemyProj ? (SortingLayer.Alerts, 0) : (SortingLayer.Background, 2);
        var visual = shot.Entity.Ensure(ShotLayout.Visual, "Visual");
        visual.LocalScale = new(size);
        var head = visual.Add(
            new SpriteRenderer
            {
                Sprite = Art.Sprite(picture),
                SortingLayer = layer,
                SortingOrder = order,
            }
        );
        shot.secondaryVisual = shot.Entity.Ensure(Halo, "Halo");
        shot.secondaryVisual.LocalScale = new(size);
        var halo = shot.secondaryVisual.Add(
            new ShotHalo(shot, head, tail) { SortingLayer = layer, SortingOrder = order - 1 }
        );
        if (shot.enemyProj)
            shot.Entity.Add(new BehindShooter(shot, head, halo));
        return shot;
    }

    /// <summary>The child on which a special kind wears its own look, since such a kind hides the ordinary one.</summary>
    public static Entity OwnLook(this _Sc_pistolBullet shot) => shot.Entity.Ensure(SpecialLook, "Look");

    /// <summary>Gives the shot the points from which fragments, side shots and a field come.</summary>
    public static _Sc_pistolBullet Splitting(this _Sc_pistolBullet shot)
    {
        var cross = shot.Entity.Ensure(ShotLayout.FragmentPoints, "Fragments");
        shot.spawnPointUp = Point(cross, 45, FragmentOffset);
        shot.spawnPointDown = Point(cross, 135, FragmentOffset);
        shot.spawnPointRight = Point(cross, 225, FragmentOffset);
        shot.spawnPointLeft = Point(cross, 315, FragmentOffset);

        var fan = shot.Entity.Ensure(ShotLayout.SecondFragmentPoints, "Rebounding fragments");
        shot.spawnPointUp2 = Point(fan, 125, ReboundOffset);
        shot.spawnPointDown2 = Point(fan, 160, ReboundOffset);
        shot.spawnPointRight2 = Point(fan, 200, ReboundOffset);
        shot.spawnPointLeft2 = Point(fan, 235, ReboundOffset);

        var sides = shot.Entity.Ensure(SidePoints, "Sides");
        shot.sideSpawnPointLeft = Point(sides, 90, SideOffset);
        shot.sideSpawnPointRight = Point(sides, -90, SideOffset);
        return shot;
    }

    /// <summary>Gives the shot the prow that it shows, and eats enemy shots with, while it is armoured.</summary>
    public static _Sc_pistolBullet Armourable(this _Sc_pistolBullet shot)
    {
        var armour = shot.Entity.Ensure(ShotLayout.Armour, "Armour");
        (armour.Tag, armour.Layer, armour.Active) = (Tags.BulletArmour, Layers.PlayerProj, false);
        armour.Add(new CircleCollider { Radius = ArmourRadius, IsTrigger = true });
        armour.Add(
            new SpriteRenderer
            {
                Sprite = Art.Sprite("shots/armour"),
                SortingLayer = SortingLayer.FX,
                SortingOrder = 1,
            }
        );
        return shot;
    }

    public static _Sc_pistolBullet Spinning(this _Sc_pistolBullet shot, float speed = 900)
    {
        (shot.spinning, shot.spinSpeed) = (true, speed);
        return shot;
    }

    /// <summary>The child that carries the hit circle and the visuals.</summary>
    public static Entity Hull(this _Sc_pistolBullet shot) => shot.Entity[ShotLayout.Trigger];

    private static _Sc_pistolBullet AsShot(this Entity root, float radius, int layer)
    {
        var hull = root.Ensure(ShotLayout.Trigger, "Hull");
        hull.Tag = Tags.Bullet;
        root.Layer = hull.Layer = layer;
        hull.Add(new CircleCollider { Radius = radius, IsTrigger = true });
        root.Add<Body>();
        root.Add(new _Sc_AccelerationProjectile { accelCurve = SpeedUp });
        root.Add(new _Sc_ProjectileGrowthAnimation { growthCurve = Swell, speed = 4 });
        return root.Add(
            new _Sc_pistolBullet
            {
                distance = radius + 1.5f,
                invulTime = 0.12f,
                komboSliceStartUp = 0.6f,
                maxDistance = Balance.Combat.ChainReach,
                laserSound = Sounds.SparkRay,
                bounceFeedbackFx = EffectTags.ProjBounce,
            }
        );
    }

    private static Entity Point(Entity group, float angle, float offset)
    {
        var point = group.AddChild("Point", Maths.Direction(angle) * offset);
        point.LocalAngle = angle;
        return point;
    }
}
