using static Korvan.Content.Balance.Combat;

namespace Korvan.Content;

/// <summary>The registries and keepers that shots and enemies rely on, with hit stop and the lightning aura.</summary>
public static class CombatServices
{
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
        combat.Add(new _Sc_RunesManager { runeStartSound = Sounds.RuneCharge, runeSpawnSound = Sounds.RuneStrike });
        scene.AddChild("Lightning aura").AsArea(LightningAuraRadius, armed: false).Add<_Sc_PassifE028Effect>();
    }
}
