namespace Korvan.Game;

/// <summary>Plants tesla pylons, and takes the oldest down when there are too many.</summary>
public sealed class _Sc_arcTeslaLaunch : Component
{
    public Entity teslaSpawnPoint = null!;
    public int pikeLimit = 5;

    public float teslaDamage;
    public bool teslaKillBullets;

    private readonly List<_Sc_ArcTesla> spawnedPike = [];

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        spawnedPike.RemoveAll(pike => pike == null || !pike.Entity.Active);
        if (spawnedPike.Count >= pikeLimit)
        {
            spawnedPike[0].death();
            spawnedPike.RemoveAt(0);
        }
        if (Effects.Place<_Sc_ArcTesla>(EffectTags.TeslaObj, teslaSpawnPoint.Position) is not { } pylon)
            return;
        pylon.setStats(teslaDamage, teslaKillBullets);
        pylon.manualStart(this);
        spawnedPike.Add(pylon);
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }

    public void removePike(_Sc_ArcTesla pike) => spawnedPike.Remove(pike);
}
