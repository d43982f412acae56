namespace Korvan.Game;

/// <summary>Drives a machine that works and rests by turns.</summary>
public sealed class _Sc_tablePrelevementAnimations : Component
{
    protected override void OnEnabled() => Run(Cycle(Require<Animator>()));

    protected override void OnDisabled() => StopAll();

    private static IEnumerator<Wait> Cycle(Animator animator)
    {
        while (true)
        {
            yield return Wait.Seconds(2);
            animator.SetBool("idle", false);
            yield return Wait.Seconds(Rng.Visual.Range(2, 20));
            animator.SetBool("idle", true);
        }
    }
}
