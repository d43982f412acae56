namespace Korvan.Game;

/// <summary>The tab that hands out weapons.</summary>
public sealed class CheatWeapons : CheatItems<_Sc_weaponData>
{
    protected override void Init(WeaponButton button, _Sc_weaponData asset) => button.Init(asset);
}
