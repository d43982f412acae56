namespace Korvan.Game;

/// <summary>Animates one chip socket under the weapon.</summary>
public sealed class _Sc_chipSlotWeaponHudAnimation()
    : TimedStateDriver("idleEmpty", "active", "idle", "change", "desactivate")
{
    public const int Activate = 1;
    public const int Idle = 2;
    public const int Change = 3;
    public const int Deactivate = 4;

    /// <summary>Shown while the socket holds a chip.</summary>
    public Image mark = null!;
    public Image icon = null!;

    protected override (int, float)? FollowUp(int state) => state is Activate or Change ? (Idle, 1) : null;
}
