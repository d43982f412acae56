/*
 * Gives an ability slot its animator states and the moves that follow them by themselves. The
 * constants are positions in the list of flags passed to the base constructor, so the two must
 * keep the same order.
 */
namespace Korvan.Game;

/// <summary>Animates one slot of the ability bar.</summary>
public sealed class _Sc_AbilityHudAnimator() : TimedStateDriver("idleEmpty", "spawn", "idle", "close", "new", "ready")
{
    public const int Empty = 0;
    public const int Spawn = 1;
    public const int Idle = 2;
    public const int Close = 3;
    public const int New = 4;
    public const int Ready = 5;

    /// <summary>The driver created last, which is the tactical ability's.</summary>
    public static _Sc_AbilityHudAnimator instance { get; private set; } = null!;

    public override void setState(int state)
    {
        // A spawned slot has to be visible whatever alpha its group was left with.
        if (state == Spawn)
            Require<UiGroup>().Alpha = 1;
        base.setState(state);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        instance = this;
    }

    protected override void OnDestroyed()
    {
        // A driver created later may have taken the place, and the end of an older one must not
        // clear it.
        if (ReferenceEquals(instance, this))
            instance = null!;
    }

    protected override (int, float)? FollowUp(int state) =>
        state switch
        {
            Spawn => (Idle, 1),
            Close => (Empty, 1),
            New or Ready => (Idle, 1.05f),
            _ => null,
        };
}
