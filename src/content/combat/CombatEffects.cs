using static Korvan.Content.FxColor;
using static Korvan.Game.EffectTags;

namespace Korvan.Content;

/// <summary>The effects of combat that are only to be looked at.</summary>
public sealed class CombatEffects : IPoolTable
{
    /// <summary>One puff of the trail behind a thrown explosive.</summary>
    public const string FuseSmoke = "fuseSmoke";

    /// <summary>For effects that come by the dozen.</summary>
    private const int Many = 24;

    private static readonly Color Steel = Color.Hex(0xa9b8d4);

    private PoolCatalog pools = null!;

    /// <summary>A pooled effect that plays some recipes.</summary>
    public static Template Playing(string name, Action<Entity> recipes) =>
        new(
            name,
            root =>
            {
                recipes(root);
                root.Add<_Sc_ParticleManager>();
            }
        );

    /// <summary>A burn that stays on the floor until newer ones crowd it out.</summary>
    public static Template ScorchMark(float width) =>
        new(
            "Scorch mark",
            root =>
            {
                var picture = Art.Sprite("fx/scorch");
                root.Add(
                    new SpriteRenderer
                    {
                        Sprite = picture,
                        Size = picture.SizeAtWidth(width),
                        SortingLayer = SortingLayer.Ground,
                    }
                );
                root.Add(new _Sc_spriteRandomAlpha { minAlpha = 0.25f, maxAlpha = 0.5f });
                root.Add(
                    new _Sc_randomScaleFx
                    {
                        minScale = 0.8f,
                        maxScale = 1.15f,
                        minRot = -15,
                        maxRot = 15,
                    }
                );
            }
        );

    public void Register(PoolCatalog pools)
    {
        this.pools = pools;
        AddEnemyHits();
        AddStatuses();
        AddShotEnds();
        AddLasers();
        AddAreas();
        AddExplosions();
        AddProps();
    }

    private static void Speck(Entity effect, string picture, Color color) =>
        effect.Emit(
            picture,
            color,
            new()
            {
                Burst = 2,
                Lifetime = (0.2f, 0.4f),
                Size = (0.7f, 1.3f),
                Radius = (0, 1.5f),
                Speed = (2, 6),
                Drag = 3,
                Spin = (-180, 180),
                Glow = 0.4f,
            }
        );

    /// <summary>A hit that is played on an enemy's middle bursts out from behind it, and leaves its face in sight.</summary>
    private static Entity Backlight(Entity effect, Color color) => effect.Behind(hit => hit.Impact(color, 8));

    /// <summary>Bubbles rise behind an enemy, so they are spread wide enough to show around it.</summary>
    private static void Fester(Entity effect, float size, float seconds) =>
        effect.Bubbles(Poison, size, seconds).Children[^1].LocalScale = new(1.25f);

    // A stream of hits should not look stamped.
    private static void VarySize(Entity effect)
    {
        var group = effect.Require<_Sc_ParticleManager>();
        (group.hasRandomScale, group.minScale, group.maxScale) = (true, 0.75f, 1.15f);
    }

    private void Add(string tag, Action<Entity> recipes, int prefill = 0) => pools.Effect(tag, recipes, prefill);

    private void AddEnemyHits()
    {
        pools.Effect(HitEnemy, Playing(HitEnemy, e => Backlight(e, Friendly)).With(VarySize), Many);
        Add(HitEnemyPoison, e => Fester(Backlight(e, Poison), 5, 0.1f));
        Add(HitEnemyPoisonSmall, e => Fester(e, 6, 0.25f));
        Add(BleedFx, e => e.Slash(Friendly, 9).Debris(Clay, 6, 3));
        Add(SpikeHitFx, e => Backlight(e.Slash(Steel, 10), Steel));
        Add(ChirurgicalHit, e => e.Slash(Friendly, 12).Shifted(cross => cross.Slash(Cobalt, 12), angle: 180));
        Add(LutinLootHit, e => Backlight(e, Gold).Glint(Gold, 8));
        Add(DeathEnemy, e => e.Demise(12));
    }

    private void AddStatuses()
    {
        // What lasts as long as the stun or the curse is a sign of the enemy's own.
        Add(StunEnemyFx, e => Backlight(e, Gold), 16);
        Add(CursedFx, e => Backlight(e, Cobalt));
        Add(S032Fx, e => e.Behind(rising => rising.Pillar(Friendly, 8).Heal(Heal, 8)));
        Add(ImpiousHitFx, e => e.Charge(Cobalt, 7, 0.15f));
        Add(CursePassiveFx, e => e.Puddle(Poison, 8, 0.9f).Rise(Poison, 6, 0.6f, "bubble"), 16);
        Add(LightningSpawnFx, e => e.Behind(bolt => bolt.Thunderbolt(Shock, 10)), 16);
        Add(VoodoMasterFx, Voodoo, 16);

        static void Voodoo(Entity effect)
        {
            var nail = effect.AddChild("Nail");
            nail.LocalAngle = -20;
            nail.Add(new SpriteRenderer { Sprite = Art.Sprite("fx/nail"), SortingLayer = SortingLayer.FX });
            var controller = new AnimatorController();
            controller.State("animation").Plays(new Clip().Position(nail, (0, 2, 6), (0.65f, 3.5f, 10), (0.8f, 0, 0)));
            nail.Animated(controller);
            effect.Aura(Cobalt, 9, 1.1f);
        }
    }

    private void AddShotEnds()
    {
        Add(ProjHit, e => e.Impact(Bone, 2.5f), Many);
        Add(
            ProjHitWall,
            e => e.Brief(hit => hit.Shifted(back => back.Sparks(Bone, 8, 3, spread: 130), angle: 180)).Puff(Dust, 3),
            Many
        );
        Add(
            FuseSmoke,
            e =>
                e.Emit(
                    "cloud",
                    Dust,
                    new()
                    {
                        Burst = 1,
                        Lifetime = (0.3f, 0.45f),
                        Size = (1, 1.5f),
                        Speed = (0, 2),
                    }
                ),
            2 * Many
        );
        Add(ProjBounce, e => e.Brief(hit => hit.Impact(Friendly, 2)));
        Add(ProjDeathPlayer, e => e.Brief(hit => hit.Impact(Friendly, 3.4f)), Many);
        Add(ProjDeathGreen, e => e.Brief(hit => hit.Impact(Poison, 2)), Many);
        Add(ProjDeath, e => e.Ring(Hostile, 5, 0.2f).Sparks(Hostile, 5, 5), Many);
        Add(ProjDeathPurple, e => e.Ring(Hostile, 5, 0.2f).Sparks(Hostile, 5, 3).Bubbles(Poison, 2, 0.1f), Many);
        Add(ProjDestroyFxInsatiable, e => e.Slash(Friendly, 5).Sparks(Hostile, 6, 4));
        Add(RailHitFx, e => Backlight(e, Friendly).Ring(Friendly, 14));
        Add(A031DestroyFx, e => e.Ring(Friendly, 16).Impact(Friendly, 9));
        Add(
            SwordSwpanwFx,
            e =>
                e.Shifted(landing => landing.Shockwave(Friendly, 12), delay: _Sc_RunePrefab.FallTime)
                    .Pillar(Friendly, 5)
        );
        Add(SwordVanishFx, e => e.Rise(Friendly, 7, 0.3f, "spark"));
        Add(ShurikenDeathFx, e => Speck(e, "spark", Friendly), Many);
        Add(ShurikenPoisonDeathFx, e => Speck(e, "bubble", Poison), Many);
        Add(ShurikenShockDeathFx, e => Speck(e, "spark", Shock), Many);
    }

    private void AddLasers()
    {
        ReadOnlySpan<(Color, string, string, string)> elements =
        [
            (Friendly, LaserEndFx, LaserStartFx, LasterDeathFx),
            (Poison, LaserEndPoisonFx, LaserStartPoisonFx, LasterDeathPoisonFx),
            (Shock, LaserEndShockFx, LaserStartShockFx, LasterDeathShockFx),
        ];
        foreach (var (color, muzzle, impact, afterglow) in elements)
        {
            Add(muzzle, e => e.Brief(hit => hit.Impact(color, 2.4f)));
            Add(impact, e => e.Brief(hit => hit.Sparks(color, 4.5f, 6).Ring(color, 3, 0.25f)));
            Add(afterglow, e => Speck(e, "mote", color), 2 * Many);
        }
        Add(Laserhit, e => Singe(e, Friendly));
        Add(LaserHitPoisonFx, e => Singe(e, Poison));
        Add(LasterStunFx, e => Speck(e, "star", Gold), Many);
        Add(LaserDotFx, e => Speck(e, "bubble", Poison), Many);
        Add(LasterShockFx, e => Speck(e, "bolt", Shock), Many);
        Add(LaserFreezeFx, e => Speck(e, "flake", Frost), Many);

        // Lasers also play their hit on walls, by the dozen.
        static void Singe(Entity effect, Color color) => effect.Behind(e => e.Brief(hit => hit.Impact(color, 4.5f)));
    }

    private void AddAreas()
    {
        const float ShockSize = 2 * Balance.Combat.ShockRadius;
        const float ImpiousSize = 2 * Balance.Combat.ImpiousRadius;
        Add(ElectrochocFx, e => Strike(e.Charge(Shock, ShockSize, AreaPools.ShockBuildUp), AreaPools.ShockBuildUp));
        Add(
            DelayedLightningFxStart,
            e =>
                Strike(
                    e.Aura(Shock.Faded(0.4f), ShockSize * 0.7f, AreaPools.DelayedShockBuildUp),
                    AreaPools.DelayedShockBuildUp
                )
        );
        Add(
            DelayedLightningFxStartV2,
            e =>
                Strike(
                    e.Aura(Friendly.Faded(0.4f), ShockSize * 0.7f, AreaPools.DelayedShockBuildUp),
                    AreaPools.DelayedShockBuildUp
                )
        );
        Add(ElectrochocHitFx, e => e.Lightning(Shock, 13));
        Add(
            ImpiousAreaFx,
            e =>
                e.Charge(Cobalt, ImpiousSize, 0.25f)
                    .Shifted(burst => Backlight(burst.Shockwave(Cobalt, ImpiousSize), Cobalt), delay: 0.35f)
        );
        Add(ImpiousAreaHitFx, e => Backlight(e, Cobalt));
        Add(E028HitFx, e => e.Lightning(Shock, 13, 0.2f));
        Add(E028StartFx, e => e.Impact(Shock, 4));

        static void Strike(Entity effect, float delay) =>
            effect.Shifted(
                bolt => bolt.Behind(e => e.Thunderbolt(Shock, ShockSize * 0.6f)).Ring(Shock, ShockSize),
                delay
            );
    }

    private void AddExplosions()
    {
        const float Size = 2 * Balance.Combat.FriendlyBlastRadius;
        Blast(PoolTags.ExplosionFxPooler, e => e.Explosion(Fire, Size));
        Blast(PoolTags.ExplosionPoisonFxPooler, e => e.Explosion(Poison, Size).Bubbles(Poison, Size, 0.3f));
        Blast(PoolTags.ExplosionStunFxPooler, e => e.Explosion(Gold, Size).Dizzy(Gold, Size * 0.7f, 0.1f));
        Blast(
            PoolTags.ExplosionFreezeFxPooler,
            e => e.Frost(Frost, Size).Behind(star => star.Impact(Frost, Size * 0.7f))
        );
        Blast(PoolTags.ExplosionShockPooler, e => e.Explosion(Shock, Size * 0.8f).Lightning(Shock, Size * 1.2f));
        Blast(PoolTags.ExplosionHostilePooler, e => e.DarkBlast(Size));
        Blast(PoolTags.ExplosionCorrompuePooler, e => e.DarkBlast(Size).Bubbles(Poison, Size, 0.3f));
        Blast(PoolTags.ExplosionMultipleFxPooler, e => e.Explosion(Fire, Size * 0.75f));
        Blast(PoolTags.ExplosionMissileBarragePooler, e => e.Explosion(Fire, Size * 0.85f).Debris(Steel, Size, 3));
        pools.Effect(ImpactExplo, ScorchMark(Size * 0.7f), prefill: 32);

        void Blast(string tag, Action<Entity> recipes) =>
            pools.Object(tag, Playing(tag, recipes), limit: 30, reuse: true);
    }

    private void AddProps()
    {
        Add(ObjDestrucExploCrebukFx, e => e.Dust(Dust, 6).Debris(Color.Hex(0xc28e52), 11, 9).Glint(Gold, 6));
        Add(ObjDestrucExploPsymFx, e => e.Dust(Dust, 6).Debris(Steel, 10, 6).Impact(Friendly, 8));
        Add(ObjDestrucHitFerailleFx, e => e.Sparks(Gold, 10).Debris(Steel, 7, 3));
        Add(ObjDestrucExploFerailleFx, e => e.Shockwave(Steel, 14).Debris(Steel, 13, 10).Sparks(Gold, 14));
    }
}
