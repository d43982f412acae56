namespace Korvan.Content;

/// <summary>The effects of the Sunken Court's special rooms. Those that build up burst as their room's sequence pays.</summary>
public sealed class CourtRoomEffects : IPoolTable
{
    private const float SparkSeconds = 2;

    private static readonly Template HomingSpark = new(
        "Homing spark",
        root =>
        {
            root.Glint(FxColor.Gold, 3, SparkSeconds)
                .Glow(Palette.Ivory, 3)
                .Trail(FxColor.Gold, 0.9f, 0.25f)
                .AsZone(radius: 0.5f);
            root.Add(new Body { IsKinematic = true });
            root.Add<_Sc_ParticleManager>();
            root.Add(
                new _Sc_HomeOntoObject
                {
                    speed = 38,
                    rotatingSpeed = 620,
                    activateDelay = 0.1f,
                    desactivateIfClose = true,
                    desactivationInterval = 3.5f,
                }
            );
        }
    );

    public void Register(PoolCatalog pools)
    {
        pools.Effect(
            EffectTags.CursedObjectFxPickUp,
            fx =>
                fx.Puff(FxColor.Arcane, 9)
                    .Aura(FxColor.Arcane, 10, 1.5f)
                    .Flame(FxColor.Arcane, 6, 1.5f)
                    .Shifted(late => late.Explosion(FxColor.Arcane, 12), delay: 1.5f)
        );
        pools.Effect(
            EffectTags.S103DestroyHeartFx,
            fx => fx.Impact(Palette.Heart, 12).Debris(Palette.Heart, 14, 12).Ring(Palette.Heart, 20)
        );
        pools.Effect(EffectTags.S103startPickUpFx, Conjuring(Palette.Heart, 1));
        pools.Effect(
            EffectTags.S104StartFightFx,
            fx => fx.Shockwave(FxColor.Hostile, 44).Puff(FxColor.Arcane, 14).Pillar(FxColor.Hostile)
        );
        pools.Effect(EffectTags.S104SpawnPerfectObj, Conjuring(FxColor.Gold, 0.75f));
        pools.Effect(EffectTags.S105StartFx, fx => fx.Charge(FxColor.Heal, 20, 1.5f).Aura(FxColor.Heal, 11, 1.5f));
        pools.Effect(
            EffectTags.S105EndFx,
            fx => fx.Pillar(FxColor.Heal, 10).Shockwave(FxColor.Heal, 28).Heal(FxColor.Heal, 12)
        );
        pools.Effect(
            EffectTags.S107GiveEnergyFx,
            fx => fx.Ring(FxColor.Friendly, 12).Rise(FxColor.Friendly, 8).Lightning(FxColor.Friendly, 9)
        );
        pools.Effect(EffectTags.S107SpawnPickUpFx, Conjuring(FxColor.Friendly, 1));
        pools.Effect(
            EffectTags.S108openGoldFx,
            fx =>
                fx.Sparks(FxColor.Gold, 16, 16).Glint(FxColor.Gold, 12).Dust(FxColor.Dust, 12).LightFlash(FxColor.Gold)
        );
        pools.Effect(EffectTags.HomingParticlesS110, HomingSpark);

        (string Chosen, string Broken, Color Color)[] crystals =
        [
            (EffectTags.S110SelectedCrystalBlue, EffectTags.S110DesactivateBlue, Palette.CobaltLight),
            (EffectTags.S110SelectedCrystalRed, EffectTags.S110DesactivateRed, Palette.Heart),
            (EffectTags.S110SelectedCrystalGreen, EffectTags.S110DesactivateGreen, Palette.Mint),
        ];
        foreach (var (chosen, broken, color) in crystals)
        {
            pools.Effect(chosen, Conjuring(color, 2));
            pools.Effect(
                broken,
                fx => fx.BuildUp(color, 10, 0.3f, late => late.Frost(color, 14).Debris(color, 16, 12))
            );
        }
    }

    /// <summary>Light that gathers on the floor, and flares when the item is there.</summary>
    private static Action<Entity> Conjuring(Color color, float seconds) =>
        fx =>
            fx.Aura(color, 10, seconds)
                .BuildUp(color, 14, seconds, late => late.Pillar(color).Ring(color, 18).LightFlash(color));
}
