namespace Korvan.Game;

/// <summary>Makes the ability's object at the player.</summary>
public sealed class _Sc_otherLaunch : MakingLaunch
{
    public Template abilityObj = null!;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        Make(abilityObj, Position);
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }
}
