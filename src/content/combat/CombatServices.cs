using static Korvan.Content.Balance.Combat;

namespace Korvan.Content;

/// <summary>The registries and keepers that shots and enemies rely on, with hit stop and the lightning aura.</summary>
public static class CombatServices
{
    /// <summary>From the origin to the edge of the world, well beyond any room.</summary>
    private const float WorldReach = 2000;
    private const float EdgeThickness = 50;

    public static void AddTo(Entity scene)
    {
        var combat = scene.AddChild("Combat");
        combat.Add<_Sc_hitStop>();
        combat.Add<_Sc_enemyProjectileList>();
        combat.Add<_Sc_FragmentaionChain>();
        combat.Add<_Sc_FlameTrailManager>();
        combat.Add<_Sc_ExplosionImpactsList>();
        combat.Add<_Sc_LastEffortList>();
        combat.Add<_Sc_voraceTargets>();
        combat.Add<_Sc_BrandedEnemiesLits>();
        combat.Add(new _Sc_TrailProjectileList { maxProj = FieldShots });
        combat.Add(new _Sc_RailTargetManager { railStartUp = RailWindow, minimumDistance = RailSpacing });
        combat.Add(
            new _Sc_RunesManager
            {
                // Any longer, and many enemies have walked out from under their swords.
                runeDelay = 0.4f,
                runeStartSound = Sounds.RuneCharge,
                runeSpawnSound = Sounds.RuneStrike,
            }
        );
        scene.AddChild("Lightning aura").AsArea(LightningAuraRadius, armed: false).Add<_Sc_PassifE028Effect>();
        Tracers.AddTo(scene.AddChild("Tracers"));
        AddWorldEdge(scene.AddChild("World edge"));
    }

    // Hunters and released slices pass through walls, and would otherwise fly on for minutes or for ever.
    private static void AddWorldEdge(Entity edge)
    {
        (edge.Tag, edge.Layer) = (Tags.SuperWall, Layers.LdObject);
        foreach (var side in (ReadOnlySpan<Vector2>)[new(1, 0), new(-1, 0), new(0, 1), new(0, -1)])
        {
            var size = Vector2.Abs(side * EdgeThickness + side.Perpendicular() * 2 * WorldReach);
            edge.Add(
                new BoxCollider
                {
                    Size = size,
                    Offset = side * WorldReach,
                    IsTrigger = true,
                }
            );
        }
    }
}
