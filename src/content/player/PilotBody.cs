namespace Korvan.Content;

/// <summary>The pilot.</summary>
public static class PilotBody
{
    /// <summary>Just inside the hit circle, so that an enemy's line of sight ends on that one.</summary>
    public const float ContactRadius = Balance.Pilot.HitRadius - 0.05f;

    public static readonly RigData Look = Walking("creatures/pilot");

    public static readonly Template Template = new("Pilot", Build);

    private static readonly HeroParts.GunShape Pistol = new(
        Hand: 1.1f,
        Shots: 2.6f,
        Flash: 4.2f,
        FanAngle: 4,
        FanGap: 0.5f
    );

    private static RigData Walking(string sheet) => new RigData(sheet, Motion.Walking).Posed(stride: 0.42f);

    private static void Build(Entity pilot)
    {
        pilot.AsHero(Look, Balance.Pilot.HitRadius, PlayerRoot.Ground);
        AddSensors(pilot);
        AddPassiveEffects(pilot);
        AddGun(pilot);
        AddEffectPoints(pilot);
        pilot.Add(
            new Sc_MovementValues
            {
                playerSpeed = Balance.Motion.PilotForce,
                dashCooldown = Balance.Motion.PilotDashCooldown,
            }
        );
        pilot.Add(Health(pilot));
        pilot.Add<_Sc_pucesBonus>();
        pilot.Add(
            new _Sc_SetPilotSkin
            {
                skinTable =
                [
                    new("Run", Look, "", Vector2.One),
                    new("Tutorial", Walking("creatures/cadet"), "", Vector2.One),
                ],
            }
        );
        pilot.AddAbilities();
        pilot.AddReach();
    }

    private static _Sc_piloteHealth Health(Entity pilot) =>
        new()
        {
            healFeedbackPrefab = FloatingTexts.Heal,
            CurrentHealth = Balance.Pilot.Hearts,
            maxhealth = Balance.Pilot.Hearts,
            invincibiltyTime = Balance.Pilot.HitInvulnerability,
            newS010ChanceToHeal = Balance.Pilot.DodgeHealChance,
            deathHitStopTimePlayer = 0.3f,
            rumbleHitTime = 0.25f,
            rumbleHitStrenght = 0.8f,
            hitSound = Sounds.PilotHit,
            deathSound = Sounds.PilotDeath,
            feedbackSpawnPoint = pilot,
            dotFeedback = HeroFeedback.Poisoned,
            stunFeedback = HeroFeedback.Stunned,
        };

    private static void AddSensors(Entity pilot)
    {
        var hit = pilot[BodyLayout.HitCollider];
        hit.Add(new BoxCollider { Size = new(ContactRadius * MathF.Sqrt(2)), IsTrigger = true });
        hit.Add<_Sc_DamageSourceDetector>();

        var gaugeLock = pilot.Ensure(PilotLayout.GaugeLockCircle, "Gauge lock");
        gaugeLock.Layer = Layers.PlayerReach;
        gaugeLock.Add(new CircleCollider { Radius = ContactRadius, IsTrigger = true });

        var contact = pilot.Ensure(PilotLayout.ContactCircle, "Contact");
        (contact.Tag, contact.Layer) = (Tags.PlayerContact, Layers.Player);
        contact.Add(new CircleCollider { Radius = ContactRadius, IsTrigger = true });
    }

    private static void AddPassiveEffects(Entity pilot)
    {
        var feet = new Vector2(0, -PlayerRoot.Ground);
        var effects = pilot.Ensure(PilotLayout.PassiveEffects, "Passive effects");
        pilot
            .Dormant(PilotLayout.A011Trail, "Devouring trail")
            .Trail(FxColor.Cobalt, 3, 0.25f)
            .Wake(FxColor.Friendly, 1.4f, "spark", spacing: 2);
        pilot.Dormant(PilotLayout.A013Effect, "Venom").Bubbles(FxColor.Poison, 5);
        pilot
            .Dormant(PilotLayout.SpeedAura, "Speed")
            .Shifted(wake => wake.Wake(FxColor.Gold, 1.3f, "star", spacing: 2.5f), offset: feet);
        pilot.Dormant(PilotLayout.E001Effect, "Recharge").Rise(FxColor.Friendly, 5, EffectRecipes.Forever, "mote");
        var ring = pilot
            .Dormant(PilotLayout.LastHeartAura, "Last heart")
            .Shifted(aura => aura.Aura(FxColor.Fire, 9), offset: feet);
        effects.Add(new ActiveWhile(ring, () => Sc_Cerveau.instance._sc_piloteHealth.A001isActive));
        pilot
            .Dormant(PilotLayout.E028Aura, "Shield aura")
            .Emit(
                "bolt",
                FxColor.Shock,
                // It crackles about the feet. A ring as wide as its reach would seem to mean a danger.
                new()
                {
                    Rate = 9,
                    Lifetime = (0.1f, 0.16f),
                    Size = (2.2f, 3.4f),
                    Radius = (2.5f, 4),
                    Flatten = EffectRecipes.FloorSquash,
                    Facing = ParticleFacing.Outward,
                    SizeOverLife = LifeCurve.Steady,
                    Core = 0.4f,
                    Glow = 0.15f,
                    SortingLayer = SortingLayer.Background,
                }
            )
            .LocalPosition = feet;
        pilot.Dormant(PilotLayout.Scythe, "Scythe");
        pilot
            .Dormant(PilotLayout.A031Charge, "Dash shot charge")
            .Glint(FxColor.Gold, 7, EffectRecipes.Forever)
            .Shifted(aura => aura.Aura(FxColor.Gold, 6), offset: feet);

        var points = pilot.Ensure(PilotLayout.A031Points, "Dash shot headings");
        foreach (var octant in DashOctant.All)
            points.AddChild("Heading").LocalAngle = octant.Angle;
    }

    private static void AddGun(Entity pilot)
    {
        var weapon = HeroParts.Attack(Balance.Weapons.Starter, Sounds.PistolShot, kick: 0);
        (weapon.isPilot, weapon.defaultWeaponData) = (true, Weapons.Default);
        var shove = HeroParts.Attack(Balance.Weapons.PilotSecondary, Sounds.ChargedShot, kick: 0.8f);
        (shove.canPushback, shove.sizeMultiplier, shove.stunChance) = (true, 1.5f, 25);

        var gun = pilot.AddGun(Weapons.Default.weaponVisual!, Pistol, weapon, shove);
        var held = pilot[BodyLayout.GunSkeleton].Require<Rig>();
        gun.Animated(HandOver(held));
        var figure = pilot[BodyLayout.Skeleton];
        SpriteRenderer Drawn(string part) =>
            figure.AddChild(part).Add(new SpriteRenderer { Sprite = Art.Sprite($"weapons/pilot-{part}") });
        pilot.Add(
            new GunHand
            {
                Figure = figure.Require<Rig>(),
                Gun = held,
                Flash = weapon.muzzleSpawnPoint,
                Sleeve = Drawn("sleeve"),
                Fist = Drawn("fist"),
            }
        );
        gun.Add<_Sc_GunAnimState>();
        pilot.AddRingOfGuns(damage: 12, range: 40, PilotLayout.AllyShooter1, PilotLayout.AllyShooter2);
    }

    private static AnimatorController HandOver(Rig gun) =>
        Controllers
            .FollowBools("idle", "hidden", "start")
            .With("idle", new Clip().Float(size => gun.Size = size, (0, 1)))
            .With("hidden", new Clip().Float(size => gun.Size = size, (0, 0)))
            .With("start", new Clip().Eased(Ease.OutBack).Float(size => gun.Size = size, (0, 0.1f), (0.3f, 1)));

    private static void AddEffectPoints(Entity pilot)
    {
        pilot.Ensure(PilotLayout.HardSkinOrigin, "Hard skin");
        pilot.Ensure(PilotLayout.DashStartSmoke, "Dash smoke").LocalPosition = new(-1, 0);
        pilot.Ensure(PilotLayout.DashEndDust, "Dash dust").LocalPosition = new(1, 0);
        pilot[PilotLayout.DashEndDust].Parent!.LocalPosition = new(0, -PlayerRoot.Ground);
        pilot.Ensure(PilotLayout.SpeedLines, "Speed lines").LocalPosition = new(-2, 0);
        pilot.AddPilotVoice();
    }
}
