/*
 * Fills the pool catalog with the visual effects of the foundry's special rooms, each filed under
 * an effect tag. A recipe is a function that builds on the entity it is handed, so registering
 * stores the recipes and draws nothing itself. Recipes that share a shape go through Gathering,
 * HammerBlows or Trade, and the rest are written in place. Several durations mirror animation
 * lengths in the room classes, so the two sides have to be changed together.
 */
namespace Korvan.Content;

/// <summary>The effects of the Ember Foundry's special rooms.</summary>
public sealed class FoundryRoomPools : IPoolTable
{
    public void Register(PoolCatalog pools)
    {
        pools.Effect(
            EffectTags.S201ActivateFx,
            fx => fx.Shockwave(FxColor.Fire, 34).Dust(FxColor.Dust, 14).LightFlash(FxColor.Fire, 40)
        );
        pools.Effect(EffectTags.S201LdoFx, fx => fx.Dust(FxColor.Dust, 12));
        pools.Effect(
            EffectTags.S201NeedleFx,
            fx => fx.Shifted(tip => tip.Muzzle(FxColor.Gold, 5).Sparks(FxColor.Fire, 8, spread: 50), offset: new(4, 0))
        );
        // Gathering derives its burst from the size: 16 here gives a ring of 22.4, sparks of 16
        // and a flash of 32.
        pools.Effect(EffectTags.S201EndFx, fx => Gathering(fx, FxColor.Gold, 16, seconds: 1));

        pools.Effect(EffectTags.S202StartFx, fx => Gathering(fx, Palette.Heart, 16, seconds: 0.6f));
        pools.Effect(
            EffectTags.S202EndLoseFx,
            fx =>
                fx.Ring(Palette.Heart, 14)
                    .Shifted(late => late.Puff(FxColor.Smoke, 7).Debris(Palette.Heart, 9), delay: 0.6f)
        );
        // The charge lasts 1.5 s, the same as the heart's "EndWin" clip in HeartWager.
        pools.Effect(EffectTags.S202EndWinStartFx, fx => fx.Charge(FxColor.Heal, 20, 1.5f));
        pools.Effect(
            EffectTags.S202EndWinFx,
            fx => fx.Shockwave(FxColor.Heal, 36).Heal(FxColor.Heal, 12).LightFlash(FxColor.Heal, 44)
        );

        pools.Effect(
            EffectTags.S203LdoFx,
            fx =>
                fx.Dust(FxColor.Dust, 14)
                    .Shifted(padlock => padlock.Impact(FxColor.Gold, 8).Sparks(FxColor.Gold), offset: new(0, 4))
        );

        // The glint is held back by the length of the build-up, so it falls together with the
        // burst. Both 1.45 values have to change as one.
        pools.Effect(
            EffectTags.S204StartFx,
            fx =>
                Gathering(fx, FxColor.Gold, 20, seconds: 1.45f)
                    .Shifted(late => late.Glint(FxColor.Gold, 12, 1), delay: 1.45f)
        );

        pools.Effect(EffectTags.S205LdoFx, HammerBlows);
        pools.Effect(EffectTags.S205StartFx, fx => fx.Charge(Palette.Attack, 16, 1.5f).Rise(Palette.Attack, 8, 1.5f));
        pools.Effect(
            EffectTags.S205EndFx,
            fx => fx.Pillar(Palette.Attack, 10).Shockwave(Palette.Attack, 28).LightFlash(Palette.Attack, 40)
        );

        // Three rings widen from 26 to 40 to 60 at 0, 0.2 and 0.45 s, and only the last takes the
        // hostile colour.
        pools.Effect(
            EffectTags.S208StartWaveFx,
            fx =>
                fx.Ring(FxColor.Gold, 26)
                    .Shifted(echo => echo.Ring(FxColor.Gold, 40), delay: 0.2f)
                    .Shifted(echo => echo.Ring(FxColor.Hostile, 60), delay: 0.45f)
        );
        pools.Effect(EffectTags.S208NextStepFx, fx => Gathering(fx, FxColor.Gold, 16, seconds: 0.35f));
        pools.Effect(EffectTags.S208RewardSpawnFx, fx => Gathering(fx, FxColor.Gold, 14, seconds: 0.95f));

        // The colour given up comes first and the colour gained second; the shield entry below
        // swaps them.
        pools.Effect(EffectTags.SacrificeHealth209, fx => Trade(fx, Palette.Heart, Palette.CobaltLight));
        pools.Effect(EffectTags.SacrificeShield209, fx => Trade(fx, Palette.CobaltLight, Palette.Heart));

        pools.Effect(EffectTags.S210PreviewFx, fx => fx.Ring(FxColor.Arcane, 9).Glint(FxColor.Arcane, 6));
        // The build-up takes its length from the reward's own press constant, so the burst keeps
        // to that time if the constant changes.
        pools.Effect(
            EffectTags.S210RewardSpawnFx,
            fx => Gathering(fx, FxColor.Arcane, 14, _Sc_interactReward_S210.PressSeconds)
        );
    }

    /// <summary>Light is drawn in for a time, and bursts.</summary>
    private static Entity Gathering(Entity fx, Color color, float size, float seconds) =>
        fx.BuildUp(
            color,
            size,
            seconds,
            burst => burst.Ring(color, size * 1.4f).Sparks(color, size).LightFlash(color, size * 2)
        );

    private static void HammerBlows(Entity fx)
    {
        // These are the moments the ram lands in the war anvil's 2.5 s "active" clip: 0.28, 0.56
        // and 0.88 of 2.5 s give 0.7, 1.4 and 2.2 s.
        foreach (float delay in (ReadOnlySpan<float>)[0.7f, 1.4f, 2.2f])
            fx.Shifted(
                blow => blow.Impact(FxColor.Fire, 9).Sparks(FxColor.Gold, 16, count: 14),
                delay,
                offset: new(0, 6.5f)
            );
    }

    /// <summary>
    /// The given colour rises for 0.7 s, and the gained one waits until 1 s, so the loss is over
    /// before the gain shows.
    /// </summary>
    private static void Trade(Entity fx, Color given, Color gained) =>
        fx.Rise(given, 8, 0.7f, "mote")
            .Ring(given, 12)
            .Shifted(late => late.Pillar(gained, 7).Ring(gained, 16), delay: 1);
}
