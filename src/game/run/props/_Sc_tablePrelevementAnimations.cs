namespace Korvan.Game;

/// <summary>Drives a machine that works and rests by turns.</summary>
public sealed class _Sc_tablePrelevementAnimations : Component
{
    private static readonly Wait animWFS = Wait.Seconds(2);

    protected override void OnEnabled() => Run(Cycle(Require<Animator>()));

    protected override void OnDisabled() => StopAll();

    private static IEnumerator<Wait> Cycle(Animator animator)
    {
        while (true)
        {
            yield return animWFS;
            animator.SetBool("idle", false);
            int timeIdle = Rng.Visual.Range(2, 20);
            yield return Wait.Seconds(timeIdle);
            animator.SetBool("idle", true);
        }
    }
}
