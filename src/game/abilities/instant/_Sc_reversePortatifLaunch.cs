/*
 * Places the area effect at the component's position, starts it with a fixed size and damage, and
 * spends a use.
 */
namespace Korvan.Game;

/// <summary>Opens one reverse area at the player, whatever the tuning says.</summary>
public sealed class _Sc_reversePortatifLaunch : Component
{
    private const float ExtraSize = 1.75f;
    private const float Damage = 35;

    public float zoneNumber = 3;
    public float zoneInterval = 1;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        // Each ?. ends the chain quietly if there is no effect or no area component in it.
        Effects
            .Place(EffectTags.ReverseAreaObj, Position)
            ?.GetInChildren<_Sc_ReverseArea>()
            ?.ManualStart(ExtraSize, Damage);
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }
}
