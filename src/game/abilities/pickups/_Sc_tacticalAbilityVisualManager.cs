namespace Korvan.Game;

/// <summary>The pooled look of an ability pickup of one rarity.</summary>
public sealed class _Sc_tacticalAbilityVisualManager : Component
{
    public required Rig picture;
    public required Func<_Sc_tacticalAbility, RigData> pictureOf;

    public void Show(_Sc_tacticalAbility ability) => picture.Data = pictureOf(ability);
}
