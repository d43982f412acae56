namespace Korvan.Game;

/// <summary>The tab that hands out tactical abilities.</summary>
public sealed class CheatAbilities : CheatItems<_Sc_tacticalAbility>
{
    protected override void Init(WeaponButton button, _Sc_tacticalAbility asset) => button.Init(asset);
}
