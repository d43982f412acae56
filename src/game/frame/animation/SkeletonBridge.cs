namespace Korvan.Game;

/// <summary>On entering an animator state, starts a clip of the rig on the same entity.</summary>
public abstract class SkeletonBridge : StateBehaviour
{
    public string animationName = "";
    public float animationSpeed = 1;
    public bool loop;

    public sealed override void OnEnter(Animator animator)
    {
        if (animator.Get<Rig>() is not { } rig)
            return;
        Prepare(rig);
        if (rig.IsValid)
            rig.Play(animationName, loop, animationSpeed, Time.Delta);
    }

    protected abstract void Prepare(Rig rig);
}
