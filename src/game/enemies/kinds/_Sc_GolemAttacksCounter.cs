namespace Korvan.Game;

/// <summary>The hits that a golem has absorbed, as bullets in its guns (mode 0) or as a count of lasers.</summary>
public sealed class _Sc_GolemAttacksCounter : Component
{
    public int mode;

    /// <summary>The first gun is the resting one: it always fires, and keeps its load.</summary>
    public List<Attack> attackTable = [];
    public int maxLaserToCast;

    /// <summary>Hits for each laser.</summary>
    public int oneLaserCap;

    public int laserToCast;

    private int registeredHit;

    public void addProj(bool add)
    {
        if (mode != 0)
        {
            registeredHit++;
            return;
        }
        if (
            add
            && attackTable.Find(static attack => attack._attkEnm.bulletNumber < _Sc_attkEnnemy.MostShots) is { } roomy
        )
            roomy._attkEnm.bulletNumber++;
        foreach (var attack in attackTable)
            attack.inUse |= attack._attkEnm.bulletNumber > 0;
    }

    public void resetAttks()
    {
        registeredHit = 0;
        for (int i = 0; i < attackTable.Count; i++)
        {
            attackTable[i].inUse = i == 0;
            if (i > 0)
                attackTable[i]._attkEnm.bulletNumber = 0;
        }
    }

    public void releaseAttks()
    {
        foreach (var attack in attackTable)
        {
            if (attack.inUse)
                attack._attkEnm.checkTirLaunch();
        }
    }

    /// <summary>Spends the counted hits. There is always one laser.</summary>
    public int getLaserHit()
    {
        int earned = oneLaserCap == 0 ? 0 : registeredHit / oneLaserCap;
        registeredHit = 0;
        return laserToCast = Math.Min(Math.Max(earned, 1), maxLaserToCast);
    }

    /// <summary>A gun, and whether it fires at the next release.</summary>
    public sealed class Attack(_Sc_attkEnnemy gun)
    {
        public readonly _Sc_attkEnnemy _attkEnm = gun;
        public bool inUse;
    }
}
