namespace Korvan.Game;

/// <summary>Flashes a slot of the ability bar when its weapon changes.</summary>
public sealed class _Sc_AbilityHudAnimationWeapon() : TimedStateDriver("idle", "new")
{
    public const int Idle = 0;
    public const int New = 1;

    protected override (int, float)? FollowUp(int state) => state == New ? (Idle, 1.5f) : null;
}
