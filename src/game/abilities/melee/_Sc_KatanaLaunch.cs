/*
 * Places the katana effect on its spawn point, hands the tuning to the component on the effect's
 * first child and only then starts it.
 */
namespace Korvan.Game;

/// <summary>Draws a katana in front of the player.</summary>
public sealed class _Sc_KatanaLaunch : Component
{
    public Entity katanaSpawnPoint = null!;

    public float damage;
    public float startUp;
    public float lifeTime;
    public float recovery;
    public bool LockMovements;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        // With no effect placed, launch ends here and no use is spent.
        if (
            Effects.Place(EffectTags.KatanaPrefab, katanaSpawnPoint.Position, katanaSpawnPoint.Angle, katanaSpawnPoint)
            is not { } drawn
        )
            return;
        var katana = drawn[0].Require<_Sc_katana>();
        katana.setStats(damage, startUp, lifeTime, recovery);
        katana.ManualStart();
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }
}
