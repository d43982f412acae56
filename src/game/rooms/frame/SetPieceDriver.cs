namespace Korvan.Game;

/// <summary>Drives the animator on or below its object.</summary>
public abstract class SetPieceDriver : Component
{
    public Animator myAnimator => field ??= Entity.GetInChildren<Animator>(includeInactive: true)!;

    /// <summary>Raises a bool, and a moment later has it lowered.</summary>
    protected void Raise(string flag, float seconds, Action lower)
    {
        myAnimator.SetBool(flag, true);
        CallLater(seconds, lower);
    }
}
