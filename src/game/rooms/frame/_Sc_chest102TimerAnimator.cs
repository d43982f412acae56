namespace Korvan.Game;

/// <summary>Animates a special room's countdown.</summary>
public sealed class _Sc_chest102TimerAnimator : SetPieceDriver
{
    private static readonly Wait setIdleWFS = Wait.Seconds(1);

    public void setStart()
    {
        myAnimator.SetBool("start", true);
        RunAfter(setIdleWFS, () => myAnimator.SetOnly("idle", "start", "idle"));
    }

    public void setLow() => myAnimator.SetBool("low", true);

    public void setWin() => End("win");

    public void setLose() => End("lose");

    private void End(string outcome) => myAnimator.SetOnly(outcome, "win", "lose", "low", "idle", "start");
}
