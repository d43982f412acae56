namespace Korvan.Game;

/// <summary>Drives the animator on or below its object.</summary>
public abstract class SetPieceDriver : Component
{
    public Animator myAnimator => field ??= Entity.GetInChildren<Animator>(includeInactive: true)!;

    protected void Pulse(string flag, float seconds) => this.Pulse(myAnimator, flag, Wait.Seconds(seconds));
}
