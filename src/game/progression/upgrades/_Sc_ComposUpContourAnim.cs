namespace Korvan.Game;

/// <summary>Animates the outline of an equipped upgrade.</summary>
public sealed class _Sc_ComposUpContourAnim() : TimedStateDriver("idle", "bump", "close")
{
    public const int Idle = 0;
    public const int Bump = 1;
    public const int Close = 2;

    protected override (int, float)? FollowUp(int state) => state == Bump ? (Idle, 0.5f) : null;
}
