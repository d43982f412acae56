namespace Korvan.Game;

/// <summary>The parts with which the upgrade menu shows one chip slot.</summary>
public sealed record UpgradeSlotView(
    _Sc_weaponUpgradeChipSlotAnimations Animations,
    Image Contour,
    Image Background,
    Image Icon,
    Entity Lock,
    Entity NextMark
);
