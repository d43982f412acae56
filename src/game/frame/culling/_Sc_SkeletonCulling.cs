/*
 * The renderer's visibility events drive a set of switches, each applied only if its flag asks for
 * it, and a looping sequence that refreshes the pose. The enemy state lives on the parent entity,
 * while the rig and the animator are on this one.
 */
namespace Korvan.Game;

/// <summary>Switches a rig, its animator and an enemy's state off while the rig is off screen.</summary>
public sealed class _Sc_SkeletonCulling : Component
{
    public bool desactivateSkeleton;
    public bool desactivateAnimator;
    public bool desactivateEnmState;
    public bool isEnm;

    /// <summary>Seconds between refreshes of the pose.</summary>
    public float delayUpdate = 1;

    private Rig skeleton = null!;
    private Sequence refreshing;

    private _Sc_EnemyState _state => Entity.Parent!.Require<_Sc_EnemyState>();

    protected override void OnCreated()
    {
        skeleton = Require<Rig>();
        skeleton.Renderer.BecameVisible += OnBecameVisible;
        skeleton.Renderer.BecameInvisible += OnBecameInvisible;
    }

    private void OnBecameVisible()
    {
        SetRunning(true);
        // A rig that is no enemy keeps its loop while off screen, so without this check each
        // return to view would add another.
        if (!refreshing.IsRunning)
            refreshing = Run(RefreshPose());
    }

    private void OnBecameInvisible()
    {
        SetRunning(false);
        if (isEnm)
            StopAll();
    }

    private void SetRunning(bool running)
    {
        if (desactivateAnimator)
            Require<Animator>().Enabled = running;
        if (desactivateSkeleton)
            skeleton.Enabled = running;
        // The parent is looked up only past both flags, so other rigs need no enemy state above
        // them.
        if (isEnm && desactivateEnmState)
            _state.Enabled = running;
    }

    private IEnumerator<Wait> RefreshPose()
    {
        while (true)
        {
            yield return Wait.Seconds(delayUpdate);
            skeleton.Advance(0);
        }
    }
}
