namespace Korvan.Game;

/// <summary>A wheel of anchors on which shots orbit their holder.</summary>
public sealed class _Sc_GravitatingBullets : Component
{
    /// <summary>Each anchor is the first child of one child of <see cref="automaticParent"/>.</summary>
    public bool isAutomatic;

    /// <summary>What turns; the holder itself when there is none.</summary>
    public Entity? automaticParent;
    public List<Anchors> anchorTable = [];

    /// <summary>Degrees a second.</summary>
    public float speed;
    public int currentSlots;

    /// <summary>Claims the first free anchor; null when all are taken.</summary>
    public Entity? getSpawnPoint()
    {
        var free = anchorTable.Find(static anchor => !anchor.inUse);
        free?.inUse = true;
        return free?.spawnPoint;
    }

    public void RemoveBullet(Entity spawnPointSent)
    {
        foreach (var anchor in anchorTable)
            if (anchor.spawnPoint == spawnPointSent && anchor.inUse)
            {
                anchor.inUse = false;
                currentSlots--;
            }
    }

    /// <summary>Lets all orbiting shots fly off.</summary>
    public void releaseBullets()
    {
        foreach (var anchor in anchorTable)
        {
            RemoveBullet(anchor.spawnPoint);
            while (anchor.spawnPoint.ChildCount > 0)
            {
                var shot = anchor.spawnPoint[0];
                shot.SetParent(null);
                // A shot that has ended stays on its anchor until its pool hands it out again.
                if (shot.Active)
                    shot.Get<_Sc_pistolBullet>()?.exitOrbits();
                Log.Info("GravRelease _ Relase");
            }
        }
    }

    protected override void OnCreated()
    {
        if (!isAutomatic)
            return;
        for (int i = 0; i < anchorTable.Count; i++)
            anchorTable[i].spawnPoint = automaticParent![i][0];
    }

    protected override void OnFrame()
    {
        if (currentSlots > 0)
            (automaticParent ?? Entity).LocalAngle += speed * Time.Delta;
    }

    /// <summary>One place on the wheel.</summary>
    public sealed class Anchors
    {
        public Entity spawnPoint = null!;
        public bool inUse;
    }
}
