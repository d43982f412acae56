/*
 * Registers a pool under each tag that names an ordinary shot, and holds the recipes from which
 * those pools build. A recipe starts from Chipped or AsPlayerShot for the player and from
 * AsEnemyShot for enemies, then adds a look and whatever the kind needs. The order in a chain
 * matters, since the first call adds the shot component and the hull that the later ones work on.
 * Several tags can share one recipe, because the halo picks tint and tail from the shot's stats
 * when it draws.
 */
using static Korvan.Game.PoolTags;

namespace Korvan.Content;

/// <summary>The ordinary shots of both sides.</summary>
public sealed class ShotPools : IPoolTable
{
    /// <summary>
    /// Counted per tag and not per recipe: a recipe with three tags starts with 3 × 16 = 48 shots.
    /// </summary>
    private const int Prefill = 16;
    private const int Limit = 600;

    // A pool for each chip family keeps one from starving another; the halo tells them apart by their stats.
    private static Template Dart =>
        new("Dart", root => Chipped(root).Wearing("shots/dart", ShotHalo.Telling).Splitting());

    /// <summary>
    /// The size scales only the picture and its halo, so the hit circle keeps its radius of 1.7.
    /// Without a tail name the halo draws neither tail nor streak.
    /// </summary>
    private static Template Wheel =>
        new("Wheel", root => Chipped(root, 1.7f).Wearing("shots/wheel", size: 0.7f).Spinning().Splitting());

    private static Template Fragment =>
        new(
            "Fragment",
            root =>
            {
                var shot = Chipped(root, 0.7f).Wearing("shots/dart", ShotHalo.Telling, size: 0.7f);
                // It is born beside whatever its parent ended on, and must get clear of that first.
                (shot.isNaturalSpred, shot.canCollide, shot.invulTime) = (true, false, 0.06f);
            }
        );

    /// <summary>
    /// Being marked as a field shot gives it the small, faint glow, and keeps it from borrowing a
    /// tracer.
    /// </summary>
    private static Template Caltrop =>
        new(
            "Field shot",
            root =>
            {
                var shot = Chipped(root).Wearing("shots/caltrop");
                shot.isNaturalField = shot.isPalet = true;
            }
        );

    private static Template StandingWheel =>
        new(
            "Field wheel",
            root => Chipped(root, 1.3f).Wearing("shots/wheel", size: 0.7f).Spinning().isNaturalField = true
        );

    private static Template Lance =>
        new(
            "Rail shot",
            root =>
            {
                // Marks lie just short of what was hit, so it is wide, and turns no sooner than it must.
                var shot = Chipped(root, 2.6f).Wearing("shots/lance");
                shot.railCastRange = 0.5f;
                // Has to follow Wearing, which creates the visual that is animated here.
                Flare(root[ShotLayout.Visual]);
                // The trail is looked up by its child name, so that name must stay as it is spelt
                // here.
                shot.trailGameObject = shot.Hull()
                    .Trail(FxColor.Friendly.Faded(0.6f), 1.2f, 0.3f, core: 0)
                    .FindChild("trail");
            }
        );

    /// <summary>
    /// Built without Chipped, so it has neither the armour prow nor the shot wave.
    /// </summary>
    private static Template Hunter =>
        new(
            "Hunter",
            root =>
            {
                var shot = root.AsPlayerShot(1.2f).Wearing("shots/fang");
                // The shot and the trigger on its hull each hold this flag, and both must agree.
                shot.isVorace = shot.Hull().Require<_Sc_bulletTrigger>().isAVorace = true;
                root.Add<_Sc_VoraceEnemyList>();
                root.Ensure(ShotLayout.HunterMarker, "Marker")
                    .Trail(FxColor.Friendly.Faded(0.6f), 1.2f, 0.15f, core: 0);
            }
        );

    private static Template Icicle =>
        new("Icicle", root => Chipped(root).Wearing("shots/icicle", "shots/tail").Splitting());

    public void Register(PoolCatalog pools)
    {
        Add(Dart, BasicBulletsPooler, BounceBulletsPooler, HomingBulletsPooler);
        Add(Dart, BasicBulletsPoolerPoison, BounceBulletsPoolerPoison, HomingBulletsPoolerPoison);
        // The added step requires the shot component, so it can only work on a root that the Dart
        // recipe has already built.
        Add(Dart.With(root => root.Require<_Sc_pistolBullet>().A042 = true), BasicBulletsPoolerPoisonA042);
        Add(Wheel, SpinningBullets, SpinningBouncingBullets, SpinningHomingBullets);
        Add(Wheel, SpinningBulletsPoison, SpinningBouncingBulletsPoison, SpinningHomingBulletsPoison);
        Add(Fragment, SpreadBulletsPooler, SpreadBulletsBouncePooler, SpreadBulletsHomingPooler);
        Add(Fragment, SpreadBulletsDotPooler, SpreadBulletsBounceDotPooler, SpreadBulletsHomingDotPooler);
        Add(Caltrop, FieldBulletsPooler, FieldBulletsDotPooler);
        Add(StandingWheel, SpinningBulletsField, SpinningBulletsFieldPoison);
        Add(Icicle, StalactiteBulletsPooler);
        pools.Object(RailBulletsPooler, Lance, prefill: 2);
        pools.Object(VoraceBulletPooler, Hunter, prefill: 4, limit: 60);

        Add(Orb("orb"), EnmBasicBulletsPooler);
        Add(Orb("orb-poison"), EnmBasicDotBulletsPooler);
        Add(Orb("orb-bouncing"), EnmBounceBulletsPooler);
        Add(Orb("orb-bouncing-poison"), EnmBounceDotBulletsPooler);
        Add(Orb("orb-homing"), EnmHomingBulletsPooler);
        Add(Orb("orb-homing-poison"), EnmHomingDotBulletsPooler);
        Add(StandingOrb("orb"), EnmFieldBulletsPooler);
        Add(StandingOrb("orb-poison"), EnmFieldBulletsDotPooler);

        // Every tag gets a pool of its own, even where the template is shared, so one that reaches
        // its limit leaves the others alone.
        void Add(Template template, params ReadOnlySpan<string> tags)
        {
            foreach (string tag in tags)
                pools.Object(tag, template, Prefill, Limit);
        }
    }

    /// <summary>
    /// The common start of the player's shots that can be armoured. The radius also sets the shot's
    /// distance, which is radius + 1.5, so 0.9 gives 2.4.
    /// </summary>
    private static _Sc_pistolBullet Chipped(Entity root, float radius = 0.9f)
    {
        var shot = root.AsPlayerShot(radius).Armourable();
        shot.impulsionObj = Zones.ShotWave;
        return shot;
    }

    // It leaves its first mark in a flash, and then shimmers.
    private static void Flare(Entity visual) =>
        visual.Animated(
            Controllers
                .FollowBools("start", "idle")
                .With("start", new Clip().Scale(visual, (0, 1.7f), (0.2f, 1)))
                .With("idle", new Clip(0.16f, loop: true).Scale(visual, (0, 1), (0.08f, 1.15f), (0.16f, 1)))
        );

    /// <summary>
    /// Each orb carries the homing picture, whatever its own, so that it is at hand if the shot
    /// comes to home. Its tail stays the plain one, as the halo varies tails only for the player's
    /// shots.
    /// </summary>
    private static Template Orb(string picture) =>
        new(
            "Orb",
            root =>
                root.AsEnemyShot().Wearing("shots/" + picture, "shots/tail").Splitting().enmyHomingSkeleton =
                    Art.Sprite("shots/orb-homing")
        );

    private static Template StandingOrb(string picture) =>
        new("Field orb", root => root.AsEnemyShot().Wearing("shots/" + picture).isNaturalField = true);
}
