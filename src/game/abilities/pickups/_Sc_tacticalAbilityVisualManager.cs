namespace Korvan.Game;

/// <summary>The pooled look of a pickup of one rarity. A pickup finds its own among its children by this component.</summary>
public sealed class _Sc_tacticalAbilityVisualManager : Component
{
    public SpriteRenderer icon = null!;

    public void Show(_Sc_tacticalAbility ability) => icon.Sprite = ability.abilitySprite;
}
