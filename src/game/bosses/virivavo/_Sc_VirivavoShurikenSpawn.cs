namespace Korvan.Game;

/// <summary>Hangs shurikens in the air around a boss, and then throws them one by one.</summary>
public sealed class _Sc_VirivavoShurikenSpawn : SpotPicker
{
    /// <summary>Retries for each random spot.</summary>
    public int maxTry = 100;

    public int maxShurikens = 5;

    /// <summary>The tag of the shurikens' effect pool.</summary>
    public string ShurikenName = Effects.None;

    /// <summary>Loaded anew for each shuriken, since waiting and stopping both use up its speed.</summary>
    public ShotStats shurikenStats;

    public float delayShurikens = 0.3f;
    public float delayShurikenShoot = 0.7f;

    public bool useRandomPlacement;

    /// <summary>At least <see cref="maxShurikens"/> spots, which are filled in pairs.</summary>
    public List<Entity> fixedPlcaments = [];

    /// <summary>With random spots, a summon places one shuriken and never ends.</summary>
    public bool isAutoShoot;

    /// <summary>No summon is running.</summary>
    public bool canSummon = true;

    /// <summary>Placed and not yet thrown, oldest first.</summary>
    public readonly List<_Sc_pistolBullet> ShurikensList = [];

    private bool useDelay = true;

    public void manualStart(_Sc_CharaHealthOpti chara, Entity? targetSent = null)
    {
        if (Entity != chara.Entity)
            Position = chara.Position;
        if (!canSummon)
            return;

        ShurikensList.Clear();
        canSummon = false;
        Run(Summon());
    }

    public void shootShuriken(Entity? target)
    {
        if (target != null)
            Run(Throw(target));
    }

    /// <summary>Ends the summon and the throws, and forgets the shurikens that wait.</summary>
    public void Cancel()
    {
        StopAll();
        ShurikensList.Clear();
        canSummon = true;
    }

    protected override void OnDeactivated() => Cancel();

    private static void Jolt() => _Sc_screenShakeTween.instance.Shake(0.15f, 0.5f);

    // A turn for which the pool has nothing is lost, so that an empty pool cannot keep the summon running for ever.
    private IEnumerator<Wait> Summon()
    {
        for (int placementBuffer = 0; placementBuffer < Math.Max(maxShurikens, 1); placementBuffer++)
        {
            if (useRandomPlacement)
            {
                int retries = maxTry;
                Place(PickSpot(ref retries));
                if (isAutoShoot)
                    yield break;
            }
            else
            {
                useDelay = !useDelay;
                Place(fixedPlcaments[placementBuffer].Position);
            }

            if (useRandomPlacement || useDelay)
                yield return Wait.Seconds(delayShurikens);
        }

        canSummon = true;
        StopAll();
    }

    private void Place(Vector2 spot)
    {
        if (!Effects.IsNamed(ShurikenName) || Effects.Place<_Sc_pistolBullet>(ShurikenName, spot) is not { } shuriken)
            return;

        Jolt();
        shuriken.GetStats(shurikenStats);
        shuriken.hasAcceleration = true;
        shuriken.Activation(fromPool: false, Get<_Sc_CharaHealthOpti>());
        shuriken.Entity.GetInChildren<_Sc_ParticleManager>()?.manualStart();
        ShurikensList.Add(shuriken);
    }

    private IEnumerator<Wait> Throw(Entity target)
    {
        while (ShurikensList.Count > 0 && target != null)
        {
            var shuriken = ShurikensList[0];

            // The player may have destroyed it while it waited.
            if (shuriken.Entity.Active)
            {
                Jolt();
                shuriken.maghShurikenActivation(target);
            }

            yield return Wait.Seconds(delayShurikenShoot);
            ShurikensList.Remove(shuriken);
        }
    }
}
