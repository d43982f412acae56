namespace Korvan.Game;

/// <summary>The sarcophagus out of which Vizav breaks. Child 0 is its figure and child 1 its collider.</summary>
public sealed class _Sc_vizavSarcophage : Component
{
    public const float SecondsToCrack = 1.25f;
    public const float SecondsToBurst = 3;
    private const float OpenPulse = 0.25f;

    /// <summary>The effects are copies of <see cref="shakeFx"/> and <see cref="destroyFx"/>, and the collider stays.</summary>
    public bool debugFx;
    public Template? shakeFx;
    public Template? destroyFx;

    private Animator myAnimator => Entity[0].Require<Animator>();
    private Entity collisionObj => Entity[1];

    public void Open()
    {
        _Sc_screenShakeTween.instance.Shake(2.5f, 1.25f, vibrato: 90);
        Play(EffectTags.VizavSarcophageFx, shakeFx);
        Run(BreakOpen());
    }

    public void resetAnim() => SetOpen(false);

    private void SetOpen(bool open)
    {
        myAnimator.SetBool("Open", open);
        myAnimator.SetBool("Idle", !open);
    }

    private void resetOpen() => myAnimator.SetBool("Open", false);

    private IEnumerator<Wait> BreakOpen()
    {
        yield return Wait.Seconds(SecondsToCrack);
        SetOpen(true);
        CallLater(OpenPulse, resetOpen);
        yield return Wait.Seconds(SecondsToBurst - SecondsToCrack);
        _Sc_screenShakeTween.instance.Shake(0.5f, 25, vibrato: 80, randomness: 125);
        if (!debugFx)
            collisionObj.Active = false;
        Play(EffectTags.VizavSarcophageExploFx, destroyFx);
    }

    private void Play(string pooled, Template? copied)
    {
        if (debugFx)
            copied?.Spawn(Position);
        else
            Effects.PlayAt(pooled, Entity);
    }
}
