namespace Korvan.Content;

/// <summary>Builds a Korvan from its model.</summary>
public static class KorvanBody
{
    private const float HitRadius = 2.5f;
    private const float Ground = 4.6f;
    private const float GunHeight = 0.9f;
    private const float ElbowHeight = 2.6f;
    private const float Size = 0.88f;

    /// <param name="index">The model's place in <see cref="Korvans.All"/>.</param>
    public static Template Of(KorvanModel model, int index) =>
        new(
            "Korvan",
            korvan =>
            {
                korvan.AsHero(model.Look, HitRadius, Ground, Size);
                AddGun(korvan, model);
                AddEffectPoints(korvan);
                AddWallShyness(korvan[BodyLayout.Skeleton]);
                korvan.Add(
                    new Sc_MovementValues
                    {
                        playerSpeed = Balance.Motion.KorvanForce * model.Pace,
                        dashCooldown = Balance.Motion.KorvanDashCooldown / model.Pace,
                    }
                );
                korvan.Add(Gauge(korvan, model));
                korvan.AddUpgradeBonuses();
                korvan.AddReach();
            }
        );

    private static void AddGun(Entity korvan, KorvanModel model)
    {
        var shape = new HeroParts.GunShape(Hand: 2.8f, Shots: 4, Flash: 9.4f, model.FanAngle, FanGap: 0.7f);
        var gun = korvan.AddGun(model.GunLook, shape, model.Primary(), model.Secondary());
        gun.LocalPosition = new(0, GunHeight);
        AddGunArm(korvan, model, gun.Require<Sc_basicAttack>().muzzleSpawnPoint);
        gun.Require<Sc_GunRotation>().canShow = true;
        gun.Add(new GunSignature(Art.Sprite($"shots/tail-{model.Name}")));
        foreach (var attack in gun.GetAll<Sc_basicAttack>())
            attack._korvitAttkData = gun.Add<_Sc_KorvanAttkData>();
        korvan.AddRingOfGuns(damage: 25, range: 60, KorvanLayout.SideGun1, KorvanLayout.SideGun2);
        korvan.AddRingOfGuns(
            damage: 20,
            range: 60,
            KorvanLayout.SideGun3,
            KorvanLayout.SideGun4,
            KorvanLayout.SideGun5,
            KorvanLayout.SideGun6
        );
    }

    // With the shadow, which only the body in play has.
    private static void AddWallShyness(Entity figure) => figure[0].Add(new WallShy(figure.Require<Rig>));

    private static void AddGunArm(Entity korvan, KorvanModel model, Entity flash)
    {
        var pose = korvan.Require<HeroPose>();
        pose.ArmShift = new(model.ArmSpan, ElbowHeight);
        var forearm = korvan[BodyLayout.GunSkeleton].Require<Rig>();
        forearm.Size = Size;
        flash.Add(new BarrelTip(forearm));
        var upperArm = korvan[BodyLayout.Skeleton].AddChild("Upper arm").Off();
        upperArm.Add(new SpriteRenderer { Sprite = Art.Sprite("weapons/korvan-upper-arm"), SortingOrder = -2 });
        korvan.Add(
            new GunArm
            {
                Pose = pose,
                Figure = korvan[BodyLayout.Skeleton].Require<Rig>(),
                Forearm = forearm,
                UpperArm = upperArm,
            }
        );
    }

    private static void AddEffectPoints(Entity korvan)
    {
        korvan
            .Dormant(KorvanLayout.CrebukBurn1, "Burning crebuks")
            .Rise(FxColor.Gold, 11, EffectRecipes.Forever, "flame");
        korvan
            .Dormant(KorvanLayout.CrebukBurn2, "Glitter")
            .Glint(FxColor.Gold, 13, EffectRecipes.Forever)
            .AddBurnCounter();
        korvan.Ensure(KorvanLayout.DashTrail, "Dash trail");
        korvan.Ensure(KorvanLayout.BurstOrigin, "Burst origin");
    }

    private static _Sc_energieRobot Gauge(Entity korvan, KorvanModel model) =>
        new()
        {
            heroDataHolder = Heroes.Of(model),
            healFeedbackPrefab = FloatingTexts.Energy,
            maxEnergy = Balance.Energy.Maximum,
            psymValueMultiplier = Balance.Energy.GainFactor,
            minimumEnergy = Balance.Energy.NeededToSwitch,
            shieldCost = Balance.Energy.ShieldCost,
            decreaseValue = Balance.Energy.DrainPerTick,
            increaseValue = Balance.Energy.RegenerationPerTick,
            E013EnergyBoost = Balance.Energy.PassiveGain,
            E015EnergyBoost = Balance.Energy.PassiveGain,
            invulTime = Balance.Energy.HitInvulnerability,
            hitDecreaseCrebukValue = Balance.Prices.HitOnEmptyGauge,
            concentrationSound = Sounds.ShieldCharge,
            rumbleHitTime = 0.15f,
            rumbleHitStrenght = 0.6f,
            feedbackSpawnPoint = korvan,
            hitFeedback = HeroFeedback.Dented,
            dotFeedback = HeroFeedback.Poisoned,
            stunFeedback = HeroFeedback.Stunned,
        };
}
