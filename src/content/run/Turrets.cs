namespace Korvan.Content;

/// <summary>The level's guns, the plate that silences them, and the crystal that fires for the player.</summary>
public static class Turrets
{
    private const float MuzzleReach = 3.6f;
    private const float ShotLifetime = 5;
    private const int CrystalCharges = 5;
    private const int CrystalShots = 10;

    private static readonly Vector2 HeadPlace = new(0, 1.6f);

    private static readonly RigData CrystalRig = new RigData("run/crystal", Motion.Grounded)
        .Clip("switch", Move.Bounce, 0.25f)
        .Clip("recharge", Move.Cast)
        .Skin("Ring")
        .Skin("Seekers", sheet: "run/crystal-seekers")
        .Skin(_Sc_TourelleAbsorbante.MoneySkin, sheet: "run/crystal-money")
        .Skin(_Sc_TourelleAbsorbante.SpentSkin, sheet: "run/crystal-spent");

    /// <summary>Four guns on a head that sweeps to and fro.</summary>
    public static readonly Template Sweeping = new(
        "Sweeping turret",
        root =>
        {
            AddBase(root);
            var head = root.AddChild("Head", HeadPlace);
            SpriteRenderer awake = head.AddPiece("turret#cross", order: 1),
                stunned = head.AddPiece("turret-stunned#cross", order: 1);
            stunned.Enabled = false;
            head.AddChild("Sensor")
                .AsZone(radius: 2.8f, Layers.Prop, Tags.Trap)
                .Add(
                    new _Sc_LdoEnemyCollision
                    {
                        _activeSprite = awake,
                        _stunSprite = stunned,
                        stunTime = 4,
                    }
                );

            var turret = head.Add(
                new _Sc_LdoEnmAttkLoop
                {
                    startUpDelay = 1.5f,
                    loopExtraTime = 0.05f,
                    rotSpeed = 0.9f,
                    maxRotation = 45,
                    isInvincible = true,
                }
            );
            for (int angle = 0; angle < 360; angle += 90)
            {
                var muzzle = AddMuzzle(head, angle);
                turret.lines.Add(AddWarningLine(muzzle));
                head.Add(
                    new _Sc_LdoEnemyShoot
                    {
                        spawnPoint = muzzle,
                        bulletNumber = 1,
                        cdTime = 0.9f,
                        damage = Balance.Enemies.ShotDamage,
                        speed = Balance.Enemies.SlowShotSpeed,
                        lifetime = ShotLifetime,
                        rotatingSpeed = Balance.Enemies.ShotTurnRate,
                    }
                );
            }
        }
    );

    /// <summary>The sweeping turret that fires in pairs, half as often.</summary>
    public static readonly Template Stuttering = Sweeping.With(root =>
    {
        foreach (var gun in root.GetAllInChildren<_Sc_LdoEnemyShoot>())
            (gun.burst, gun.burstNumber, gun.burstDelay, gun.cdTime) = (true, 2, 0.2f, 2 * gun.cdTime);
    });

    /// <summary>Give its zone the turrets to silence.</summary>
    public static readonly Template SilencingPlate = new(
        "Silencing plate",
        root =>
        {
            root.AddPiece("plate#slab", SortingLayer.Floor, order: 20);
            var rune = root.AddPiece("plate#rune", SortingLayer.Ground)
                .Entity.Glow(Palette.Mint, 12, SortingLayer.Ground);
            root.AsZone(radius: 3).Add<_sc_TriggerDesactivateTourelles>();
            root.Add(
                new PlayerZone
                {
                    Entered = () =>
                    {
                        if (rune.Active)
                            Sounds.MachineStop.PlayAt(root.Position);
                        rune.Active = false;
                    },
                }
            );
        }
    );

    public static readonly Template Crystal = new(
        "Absorbing crystal",
        root =>
        {
            root.AsZone(Rect.Around(new(0, 3.5f), new(4.5f, 8)), Layers.Prop);
            root.Shadow(7).AddObstacle(2.2f, height: 9);
            Entity ring = AddCrystalGuns(root, homing: false),
                seekers = AddCrystalGuns(root, homing: true);
            var payout = root.AddPayout(2, 3);
            var marks = root.Ensure(_Sc_TourelleAbsorbante.MarksChild, "Charge");
            for (int i = 0; i < CrystalCharges - 1; i++)
                marks.AddPiece("plate#pip", SortingLayer.UI, new(1.5f * i - 2.25f, 10.5f)).Entity.Off();

            var look = root.AddChild("Look");
            look.AddRig(CrystalRig);
            look.Animated(Controllers.Pulses("idle", "switch", "recharge"));
            root.Add(
                new _Sc_TourelleAbsorbante
                {
                    effectTable = [new(ring, 5, "Ring"), new(seekers, 5, "Seekers")],
                    maxCharge = CrystalCharges,
                    resetTime = 4,
                    chanceMoney = 15,
                    moneyTimer = 3,
                    _spawnMoney = payout,
                    FxActivation = RunEffects.CrystalBurst,
                }
            );
        }
    );

    /// <summary>A turret of the room's trap group that fires one way.</summary>
    public static Template Fixed(float angle) =>
        new(
            "Turret",
            root =>
            {
                AddBase(root);
                root.AddPiece("turret#nozzle", place: HeadPlace, order: 1).Entity.LocalAngle = angle;
                Arm(root, cooldown: 1.5f, angle);
            }
        );

    /// <summary>Makes an object a trap turret with a gun for each angle.</summary>
    public static void Arm(Entity turret, float cooldown, params float[] angles)
    {
        var head = turret.AddChild("Guns", HeadPlace);
        foreach (float angle in angles)
            turret.Add(
                new _Sc_attkEnnemy
                {
                    spawnPoint = AddMuzzle(head, angle),
                    isInanimatedObject = true,
                    bulletNumber = 1,
                    cdTime = cooldown,
                    damage = Balance.Enemies.ShotDamage,
                    speed = Balance.Enemies.SlowShotSpeed,
                    lifetime = ShotLifetime,
                    shootSound = angle == angles[0] ? Sounds.DartTrap : null,
                    bossPlaySound = true,
                }
            );
        turret.Add(new _Sc_TurretShoot { hasStartUp = angles.Length > 1, delayStartUp = cooldown / 2 });
    }

    private static void AddBase(Entity root)
    {
        root.Add<SortingGroup>();
        root.Shadow(8, drop: 0.8f).AddObstacle(2.4f, height: 4.6f);
        root.AddPiece("turret#base");
        InSight.Mark(root, Seen.Turret, Rect.Around(HeadPlace, new(4)));
    }

    private static Entity AddMuzzle(Entity head, float angle)
    {
        var muzzle = head.AddChild("Muzzle", MuzzleReach * Maths.Direction(angle));
        muzzle.LocalAngle = angle;
        return muzzle;
    }

    private static _Sc_LineRendererSign AddWarningLine(Entity muzzle)
    {
        muzzle.Add(
            new LineRenderer
            {
                Look = LineLook.Solid(Palette.Rose.WithAlpha(0.45f)),
                Width = 0.5f,
                SortingLayer = SortingLayer.Ground,
                Enabled = false,
            }
        );
        return muzzle.Add(new _Sc_LineRendererSign { spawnPoint = muzzle });
    }

    private static Entity AddCrystalGuns(Entity root, bool homing)
    {
        var guns = root.AddChild("Guns", new(0, 3));
        for (int i = 0; i < CrystalShots; i++)
            guns.Add(
                new _Sc_LdoAllyShoot
                {
                    spawnPoint = AddMuzzle(guns, 360f * i / CrystalShots),
                    bulletNumber = 1,
                    damage = homing ? Balance.Run.CrystalDamage / 2 : Balance.Run.CrystalDamage,
                    speed = 45,
                    lifetime = 2,
                    destroyOnEnemy = true,
                    homing = homing,
                    bulletHoming = homing ? 100 : 0,
                    rotatingSpeed = 300,
                }
            );
        return guns;
    }
}
