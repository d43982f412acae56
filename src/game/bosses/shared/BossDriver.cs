namespace Korvan.Game;

/// <summary>The animation driver of a boss or of one of its parts: numbered states, and a flash when it is hit.</summary>
public abstract class BossDriver(params string[] parameters) : StateDriver(parameters)
{
    public float hitTime = 0.06f;

    /// <summary>Carries the rig and its animator. By default, the object of the driver's animator.</summary>
    public Entity? skeletonChild;

    protected bool isHit;

    private Rig? skeletonAnimationScript;

    /// <summary>A number outside the table clears the state, instead of being ignored.</summary>
    protected virtual bool ClearsOnUnknownState => false;

    public void SetState(int state) => setState(state);

    public override void setState(int state)
    {
        if (ClearsOnUnknownState)
            setAllFalse();
        base.setState(state);
    }

    /// <summary>Flashes the figure, unless it is flashing already.</summary>
    public void changeHitBool(bool hit)
    {
        if (isHit || !Entity.ActiveInScene)
            return;
        isHit = hit;
        setanimator();
        Run(stopHit());
        skeletonAnimationScript?.StartFlash();
        OnFlash();
    }

    protected virtual void OnFlash() { }

    protected void Bind(Entity skeleton) =>
        (skeletonChild, _animator, skeletonAnimationScript) = (skeleton, skeleton.Get<Animator>(), skeleton.Get<Rig>());

    protected void EndFlash()
    {
        isHit = false;
        skeletonAnimationScript?.EndFlash();
        setanimator();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if ((skeletonChild ?? _animator?.Entity) is { } skeleton)
            Bind(skeleton);
    }

    // Going back to a pool ends the timer that would have cleared the flash.
    protected override void OnDeactivated()
    {
        if (isHit)
            EndFlash();
    }

    private IEnumerator<Wait> stopHit()
    {
        yield return Wait.Seconds(hitTime);
        EndFlash();
    }
}
