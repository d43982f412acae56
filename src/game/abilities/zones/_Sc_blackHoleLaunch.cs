namespace Korvan.Game;

/// <summary>Drops a black hole at the player's feet. They stand free, so any number may be out.</summary>
public sealed class _Sc_blackHoleLaunch : MakingLaunch
{
    public Vector2 offset;

    public Template blackHoleObj = null!;
    public float lifetime;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        Make(blackHoleObj, playerParent.Position + offset).Require<_Sc_blackHole>().setStats(lifetime);
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }
}
