namespace Korvan.Game;

/// <summary>Leaves an effect behind at intervals, until its object is switched off.</summary>
public sealed class _Sc_SpawnTrailFx : Component
{
    public string fxToSpawn = "";

    /// <summary>Seconds between two effects.</summary>
    public float spawnRate;
    public bool canRun = true;

    public void ManualStart()
    {
        StopAll();
        canRun = true;
        Run(Spawn());
    }

    private IEnumerator<Wait> Spawn()
    {
        do
        {
            Effects.PlayAt(fxToSpawn, Entity);
            yield return Wait.Seconds(spawnRate);
        } while (canRun);
    }
}
