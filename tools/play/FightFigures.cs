namespace Korvan.Tools;

/// <summary>The pace of fights, gathered frame by frame: how crowded they are, how long a kill takes, and what they cost.</summary>
internal sealed class FightFigures
{
    private readonly List<_Sc_CharaHealthOpti> found = [];
    private readonly List<float> killTimes = [];
    private Dictionary<_Sc_CharaHealthOpti, Sighting> alive = [],
        aliveBefore = [];
    private int frames,
        aliveSum,
        hits;
    private float secondsOnFoot;

    /// <summary>The health that enemies have lost. What a blow deals beyond the kill does not count.</summary>
    public float Damage { get; private set; }

    /// <summary>The time in which there was an enemy to shoot at.</summary>
    public float EngagedSeconds { get; private set; }

    public float MeanAlive => (float)aliveSum / Math.Max(1, frames);
    public float KillSeconds => killTimes.Median();
    public float HitsPerMinute => hits * 60 / MathF.Max(1, secondsOnFoot);

    /// <summary>Counts one frame of a fight.</summary>
    /// <param name="hitsTaken">The hearts and shields that the pilot lost in it.</param>
    public void Update(int hitsTaken = 0)
    {
        (alive, aliveBefore) = (aliveBefore, alive);
        alive.Clear();
        foreach (var enemy in Scene.All(found))
            if (
                enemy is { isObject: false, currentHealth: > 0 }
                && enemy.Get<_Sc_enemySpawnSteps>() is { spawningIsDone: true }
            )
                alive[enemy] = Follow(enemy);
        foreach (var (enemy, last) in aliveBefore)
            if (!alive.ContainsKey(enemy) && enemy.currentHealth <= 0)
                CountKill(last);

        frames++;
        aliveSum += alive.Count;
        hits += hitsTaken;
        secondsOnFoot += Sc_Cerveau.instance.sc_switch.IsPilot ? 1f / App.FrameRate : 0;
        EngagedSeconds += alive.Count > 0 ? 1f / App.FrameRate : 0;
    }

    /// <summary>Lets go of the enemies, each of which would keep its whole scene in memory.</summary>
    public void Forget()
    {
        found.Clear();
        alive.Clear();
        aliveBefore.Clear();
    }

    private Sighting Follow(_Sc_CharaHealthOpti enemy)
    {
        if (!aliveBefore.TryGetValue(enemy, out var last) || enemy.currentHealth >= last.Health)
            return last with { Health = enemy.currentHealth };
        Damage += last.Health - enemy.currentHealth;
        return new(enemy.currentHealth, last.FirstHitAt ?? Time.Now);
    }

    private void CountKill(Sighting last)
    {
        Damage += last.Health;
        killTimes.Add(Time.Now - last.FirstHitAt ?? 0);
    }

    private readonly record struct Sighting(float Health, float? FirstHitAt);
}
