namespace Korvan.Game;

/// <summary>The children of an enemy or a boss. Some places serve different kinds in different ways.</summary>
public static class EnemyLayout
{
    /// <summary>Also carries the sound list.</summary>
    public static readonly ChildPath DeathHandler = new(0, 1);

    /// <summary>With a disjointed body, a holder of two skeletons.</summary>
    public static readonly ChildPath Skeleton = new(1);
    public static readonly ChildPath HurtBox = new(3);
    public static readonly ChildPath BrandSign = new(3, 1);
    public static readonly ChildPath PinataEffect = new(3, 2);
    public static readonly ChildPath CharmEffect = new(3, 3);
    public static readonly ChildPath RadioactiveEffect = new(3, 4);
    public static readonly ChildPath ShockEffect = new(3, 5);

    /// <summary>The circle by which a room files the enemy into a wave.</summary>
    public static readonly ChildPath WallBlocker = new(4);

    /// <summary>Also Zodavido's aim line and Vored's swaying gun.</summary>
    public static readonly ChildPath Sockets = new(5);
    public static readonly ChildPath RayCenter = new(5, 0, 0);
    public static readonly ChildPath RayLeft = new(5, 0, 1);
    public static readonly ChildPath RayRight = new(5, 0, 2);
    public static readonly ChildPath FightArea = new(10);

    /// <summary>Also ticks the behaviour tree.</summary>
    public static readonly ChildPath Detection = new(11);
    public static readonly ChildPath ContactDamage = new(13);
    public static readonly ChildPath DamageNumbers = new(14);
    public static readonly ChildPath HealthBar = new(15);

    public static readonly ChildPath LeftSocket = new(16);
    public static readonly ChildPath RightSocket = new(17);
    public static readonly ChildPath Muzzle = new(18);
    public static readonly ChildPath AimLine = new(19);

    // Bosses
    public static readonly ChildPath BossAttackTimer = new(12);
    public static readonly ChildPath PositionPicker = new(19);
    public static readonly ChildPath VizavIconDriver = new(19, 9, 0);
    public static readonly ChildPath BossAimPoint = new(25);
    public static readonly ChildPath VirivavoAura = new(1, 0, 1);
    public static readonly ChildPath MinionLinkEffect = new(1, 0, 0);

    // Single kinds
    public static readonly ChildPath GolemAbsorbSign = new(19);
    public static readonly ChildPath GolemHitCounter = new(20);
    public static readonly ChildPath GolemWarningSign = new(21);
    public static readonly ChildPath SoldierCannon = new(21);
    public static readonly ChildPath YaroisonEffects = new(24);
    public static readonly ChildPath ZodavidoEffects = new(5, 15, 0);
    public static readonly ChildPath ZodavidoBumpSensor = new(18, 3);
}
