namespace Korvan.Game;

/// <summary>Opens and hides one tab of upgrades.</summary>
public sealed class _Sc_ComposUpOngletAnim() : UpgradePanelDriver("ComposupGroupOpen", 1.1f);
