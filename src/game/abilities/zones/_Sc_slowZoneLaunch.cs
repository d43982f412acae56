namespace Korvan.Game;

/// <summary>Lays a slow zone at the player's feet. They stand free, so any number may be out.</summary>
public sealed class _Sc_slowZoneLaunch : MakingLaunch
{
    public Vector2 offset;

    public Template slowZoneObj = null!;
    public float lifetime;
    public float speedMalus;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        Make(slowZoneObj, playerParent.Position + offset).Require<_Sc_slowZone>().setStats(lifetime, speedMalus);
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }
}
