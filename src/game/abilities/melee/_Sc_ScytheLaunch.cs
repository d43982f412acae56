/*
 * Places a scythe on the spawn point, gives it its stats, starts it and spends a use, all only
 * while scytheOn is false.
 */
namespace Korvan.Game;

/// <summary>Summons the scythe over the player, unless it is already out.</summary>
public sealed class _Sc_ScytheLaunch : Singleton<_Sc_ScytheLaunch>
{
    public Entity scytheSpawnPoint = null!;

    public float damage;
    public float speed;
    public int max;
    public float spinTime;
    public bool scytheOn;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        if (
            scytheOn
            || Effects.Place<_Sc_Scythe>(EffectTags.ScythePrefab, scytheSpawnPoint.Position, 0, scytheSpawnPoint)
                is not { } scythe
        )
            return;
        scythe.setStats(damage, speed, spinTime);
        scythe.ManualStart();
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
        // Cleared by the scythe itself when it is deactivated; until then launch returns early
        // without spending a use.
        scytheOn = true;
    }
}
