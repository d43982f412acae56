namespace Korvan.Game;

/// <summary>Repeats an effect of a table until it is stopped.</summary>
public sealed class _Sc_ennemylaunchFxLoop : Component
{
    public List<EnemyFx> fxTable = [];

    public bool canSpawn;

    private float waitTime;

    public void callFx(int requiredFxId, float delay)
    {
        (waitTime, canSpawn) = (0, true);
        Run(Repeat(fxTable[requiredFxId], delay));
    }

    /// <summary>Stops every repetition, and hides the effects of this entry.</summary>
    public void stopFx(int fxId)
    {
        canSpawn = false;
        fxTable[fxId].fxSpawnPoint.DeactivateChildren();
    }

    protected override void OnDeactivated() => canSpawn = false;

    private IEnumerator<Wait> Repeat(EnemyFx effect, float delay)
    {
        yield return Wait.Seconds(delay);
        while (true)
        {
            yield return Wait.Seconds(waitTime);
            if (!canSpawn)
                yield break;
            effect.Play(isSlow: false);
            waitTime = effect.interval;
        }
    }
}
