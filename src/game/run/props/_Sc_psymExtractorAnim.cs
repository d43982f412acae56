namespace Korvan.Game;

/// <summary>Drives an extractor, which starts in one of three ways and then puffs smoke while its room is shown.</summary>
public sealed class _Sc_psymExtractorAnim : Component
{
    /// <summary>From the extractor's parent.</summary>
    private static readonly ChildPath Smoke = new(1, 0);

    public float start01Time = 0.35f;
    public float start02Time = 1;
    public float start03Time = 2;
    public float particleSpawnDelay = 1;
    public float particleSpawnDelay2 = 1;

    private int startAnim;

    private Emitter smokeParticle => Entity.Parent![Smoke].Require<Emitter>();

    public void activate()
    {
        StopAll();
        smokeParticle.Entity.Active = true;
        Run(Working());
    }

    public void desactivate()
    {
        StopAll();
        smokeParticle.Stop();
        smokeParticle.Entity.Active = false;
    }

    protected override void OnCreated() => startAnim = Rng.Visual.Range(0, 3);

    private IEnumerator<Wait> Working()
    {
        Require<Animator>().SetInt("startAnim", startAnim);
        yield return Wait.Seconds(
            startAnim switch
            {
                0 => start01Time,
                1 => start02Time,
                _ => start03Time,
            }
        );
        Require<Animator>().SetBool("idle", true);
        yield return Wait.Seconds(particleSpawnDelay);
        while (true)
        {
            smokeParticle.Play();
            yield return Wait.Seconds(particleSpawnDelay2);
        }
    }
}
