namespace Korvan.Game;

/// <summary>Raises a dome where the player stands.</summary>
public sealed class _Sc_shieldLaunch : Component
{
    public int shieldLifetime = 5;
    public float shieldLifePoints = 100;
    public Template? shieldObj;
    public bool shieldDestroyPlayerProj;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        if (Effects.Place<_Sc_shield>(EffectTags.DomeObj, Entity.Parent!.Position, 0) is { } dome)
        {
            (dome.lifetime, dome.lifePoints, dome.destroyPlayerProj) = (
                shieldLifetime,
                shieldLifePoints,
                shieldDestroyPlayerProj
            );
            dome.manualStart(isEnemy: false);
        }
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }
}
