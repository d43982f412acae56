namespace Korvan.Game;

/// <summary>Plays an idle variation of its first child now and then.</summary>
public sealed class _Sc_launchAnimRandomDelay : Component
{
    private const float VariationSeconds = 2;

    public float minTime = 5;
    public float maxTime = 10;

    protected override void OnStart() => Run(Fidget(Entity[0].Require<Animator>()));

    private IEnumerator<Wait> Fidget(Animator animator)
    {
        while (true)
        {
            yield return Wait.Seconds(Rng.Visual.Range(minTime, maxTime));
            animator.SetInt("state", 1);
            yield return Wait.Seconds(VariationSeconds);
            animator.SetInt("state", 0);
        }
    }
}
