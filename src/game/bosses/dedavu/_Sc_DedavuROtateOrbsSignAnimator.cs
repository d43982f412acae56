namespace Korvan.Game;

/// <summary>The signs that announce Dedavu's rotating orbs.</summary>
public sealed class _Sc_DedavuROtateOrbsSignAnimator() : StateDriver("start", "idle", "death")
{
    private const float StartSeconds = 0.7f;
    private const float IdleSeconds = 0.4f;

    public List<Animator> myAnimators = [];

    public void manualStart()
    {
        foreach (var sign in myAnimators)
            sign.Entity.ShowSkeleton(true);
        Run(Life());
    }

    public override void setanimator()
    {
        foreach (var sign in myAnimators)
            PushTo(sign);
    }

    private IEnumerator<Wait> Life()
    {
        setState("start");
        yield return Wait.Seconds(StartSeconds);
        setState("idle");
        yield return Wait.Seconds(IdleSeconds);
        foreach (var sign in myAnimators)
        {
            sign.Entity.Angle = 0;
            sign.Entity.ShowSkeleton(false);
        }
        setAllFalse();
    }
}
