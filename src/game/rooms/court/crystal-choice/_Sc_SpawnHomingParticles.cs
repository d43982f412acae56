namespace Korvan.Game;

/// <summary>Sends a stream of sparks flying to a target.</summary>
public sealed class _Sc_SpawnHomingParticles : Component
{
    public string objectToSpawn = EffectTags.HomingParticlesS110;
    public float xInterval;
    public float yInterval;

    /// <summary>The sparks that are still to be sent.</summary>
    public int spawnNumber;
    public float loopDelay;

    public IEnumerator<Wait> SpawnLoop(Entity target)
    {
        for (; spawnNumber > 0; spawnNumber--)
        {
            var offset = new Vector2(Rng.Visual.Range(-xInterval, xInterval), Rng.Visual.Range(-yInterval, yInterval));
            Effects.Play(objectToSpawn, Position + offset)?.Get<_Sc_HomeOntoObject>()?.activate(target);
            yield return Wait.Seconds(loopDelay);
        }
    }
}
