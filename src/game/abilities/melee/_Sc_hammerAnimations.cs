namespace Korvan.Game;

/// <summary>The hammer's show: it rises with the player, falls, and is left where it fell.</summary>
public sealed class _Sc_hammerAnimations : Component
{
    private static readonly float[] StateSeconds = [0.85f, 0.85f, 1, 2];

    public Animator myAnimator = null!;

    public void manualStart()
    {
        StopAll();
        Run(Swing());
        RunAfter(_Sc_hammerLaunch.WindUpSeconds, () => Entity.SetParent(null));
    }

    public void setState(int state) => myAnimator.SetInt("state", state);

    private IEnumerator<Wait> Swing()
    {
        for (int state = 0; state < StateSeconds.Length; state++)
        {
            setState(state);
            yield return Wait.Seconds(StateSeconds[state]);
        }
        Entity.Active = false;
    }
}
