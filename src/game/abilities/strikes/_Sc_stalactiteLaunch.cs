namespace Korvan.Game;

/// <summary>Sets down the area of a stalactite rain ahead of the player.</summary>
public sealed class _Sc_stalactiteLaunch : Component
{
    public Entity spawnpoint = null!;

    public float damage = 50;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        if (
            Effects.Place<_Sc_stalactiteLaunchArea>(
                EffectTags.StalactiteLaunchArea,
                spawnpoint.Position,
                spawnpoint.Angle
            ) is
            { } area
        )
        {
            area.damage = damage;
            area.manualStart();
        }
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }
}
