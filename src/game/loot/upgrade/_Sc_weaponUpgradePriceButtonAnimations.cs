namespace Korvan.Game;

/// <summary>The button that pays for an attempt.</summary>
public sealed class _Sc_weaponUpgradePriceButtonAnimations : UpgradeButton
{
    protected override void OnCreated() =>
        Require<Button>().Clicked += () => ShowClick(then: _Sc_weaponUpgradeMenu.instance.launchUpgradeButton);
}
