namespace Korvan.Game;

/// <summary>Lights the stages of the energy altar.</summary>
public sealed class _Sc_ldoAnim_S107 : SetPieceDriver
{
    public static readonly string[] Stages = ["hit1", "hit2", "hit3", "hit4"];

    /// <param name="count">Of feedings, from 1. One past the last stage changes nothing.</param>
    public void setHit(int count)
    {
        if (count < 1 || count > Stages.Length)
            return;
        myAnimator.SetOnly(Stages[count - 1], Stages);
        CallLater(0.1f, stopHit);
    }

    public void stopHit() => myAnimator.SetOnly(chosen: null, Stages);
}
