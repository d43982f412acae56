namespace Korvan.Game;

/// <summary>Opens and hides the description of an upgrade.</summary>
public sealed class _Sc_ComposupDescriptionAnim() : UpgradePanelDriver("ComposUpDescriBump", 0.5f);
