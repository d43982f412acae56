/*
 * Registers a pooled turret that rises, warns, sweeps a laser about and sinks again. Register
 * hands Build to the pool as a template, and Build assembles the entity: a figure with its
 * animation driver, and a laser script with its lines, lights and sounds. The driver and the
 * script keep time separately, so both are fed from the same constants.
 */
namespace Korvan.Content;

/// <summary>The laser turret that Akrux plants.</summary>
public sealed class AkruxTurret : IPoolTable
{
    private const float Rise = 0.6f;
    private const float Warning = 0.8f;
    private const float LastWarning = 0.5f;
    private const float BeforeSpin = 0.4f;
    private const float Spin = 4;
    private const float Rest = 0.15f;
    private const float Sink = 0.3f;
    private const float LensHeight = 3.4f;

    public void Register(PoolCatalog pools) =>
        pools.Effect(EffectTags.ArkruxTurret, new Template("Akrux's turret", Build));

    private static void Build(Entity root)
    {
        root.AddChild("Shadow").Shadow(7, LensHeight);
        var pivot = root.Ensure(AkruxTurretLayout.Pivot, "Pivot");
        var muzzle = root.Ensure(AkruxTurretLayout.Muzzle, "Muzzle");
        muzzle.LocalPosition = new(1.5f, 0);
        var end = root.Ensure(AkruxTurretLayout.BeamEnd, "Beam's end");

        pivot.Add<_Sc_AcientWeaponsCollision>();

        // The phases are grouped differently here than in the laser script below, but the sums
        // must agree. Here they are 0.6 + 1.3 + 4.4 + 0.15 + 0.3 = 6.75 s; there the warning is
        // split into 0.8 and 0.5, and the rest and the sinking are joined into 0.45.
        var driver = new _Sc_AkruxTurretAnimState
        {
            startUp = Rise,
            idleTime = Warning + LastWarning,
            activeTime = BeforeSpin + Spin,
            breakTime = Rest,
            deathTime = Sink,
        };
        var skeleton = root.Ensure(AkruxTurretLayout.Skeleton, "Skeleton");
        var figure = new RigData("creatures/akrux-turret", Motion.Grounded)
            .Clip("spawn", Move.Spawn, Rise)
            .Clip("active", Move.Cast)
            .Clip("death", Move.Vanish, Sink);
        // Lowering the figure by the lens height puts the root's origin at the lens and not at the
        // foot. The shadow is given the same height.
        skeleton.AddRig(figure).Offset = new(0, -LensHeight);
        // The controller follows the bools of this very driver, so the driver has to exist before
        // the skeleton is animated.
        skeleton.Animated(Controllers.FollowBools([.. driver.Parameters]));
        root.Add(driver);

        var (glow, body, core) = root.AddBeamLines(width: 2.2f);
        (glow.Look, glow.Width) = (BeamLooks.Bolt(FxColor.Hostile), 4.5f);
        root.Add(
            new _Sc_ArkruxTurret
            {
                startUpSign = Rise,
                signTime = Warning,
                signRedTime = LastWarning,
                spinStartUp = BeforeSpin,
                spinTime = Spin,
                deathTime = Rest + Sink,
                rayDist = 160,
                ldLayer = Masks.EnemyLaser,
                _lineRendSign = root.AddChild("Warning").Add(BossParts.WarningLine()),
                signMaterial = BossParts.Warning,
                signRedMaterial = BossParts.LastWarning,
                _lineRendLaserLightning = glow,
                _lineRendLaserBodrer = body,
                _lineRendLaserCore = core,
                _edgeColl = pivot.AsBeamEdge(),
                startPointFx = muzzle.AddChild("Flare").Off().Glow(FxColor.Hostile, 10),
                endPointFx = end.AddChild("Burn")
                    .Off()
                    .Glow(FxColor.Hostile, 12)
                    .Lightning(FxColor.Hostile, 6, EffectRecipes.Forever),
                spawnSound = Sounds.Deploy,
                signSound = Sounds.LaserCharge,
                attkSound = Sounds.LaserBeam,
            }
        );
    }
}
