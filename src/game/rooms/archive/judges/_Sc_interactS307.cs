namespace Korvan.Game;

/// <summary>The two statues that hold whoever steps before them, and give an item for their strongest branch.</summary>
public sealed class _Sc_interactS307 : Component
{
    // The kinds of reward
    public const int HealthPack = 0;
    public const int Weapon = 1;
    public const int Chip = 2;

    private const int Awake = 1;

    /// <summary>The second statue's last state. The main one adds the kind of reward to it.</summary>
    private const int Decided = 2;
    private const int EvenOdds = 50;

    private static readonly string[] Pools =
    [
        EffectTags.HealthPickUp,
        EffectTags.WeaponPickUpObject,
        EffectTags.PucePickUp,
    ];

    public Animator ldoAnimator = null!;
    public Animator ldoAnimator2 = null!;
    public Entity rewardSpawnPoint = null!;
    public _Sc_audioEvent? startSound1;
    public _Sc_audioEvent? startSound2;
    public _Sc_audioEvent? endSound;
    public _Sc_audioEvent? spawnSound;

    public bool canInteract = true;

    /// <summary>The reward for the branch with the most points. Chance settles ties.</summary>
    public static int KindFor(int survival, int attack, int energy)
    {
        int most = Math.Max(survival, Math.Max(attack, energy));
        return (survival == most, attack == most, energy == most) switch
        {
            (true, false, false) => HealthPack,
            (false, true, false) => Weapon,
            (false, false, _) => Chip,
            (true, true, false) => Rng.Rules.Range(HealthPack, Weapon + 1),
            (true, false, true) => Roll.From0To99.AtMost(EvenOdds) ? HealthPack : Chip,
            (false, true, true) => Rng.Rules.Range(Weapon, Chip + 1),
            (true, true, true) => Rng.Rules.Range(HealthPack, Chip + 1),
        };
    }

    public static void spawnReward(int objType, int rarityType, Entity spawnPoint) =>
        Loot.Place(Pools[objType], spawnPoint.Position, rarityType)?.ShakeScale(1, strength: 0.35f, randomness: 45);

    public void reward(int rewardType) => Run(spawnRewardCorou(rewardType));

    protected override void OnTriggerEnter(Collider other)
    {
        if (!other.IsPlayer() || !canInteract)
            return;
        canInteract = false;
        ThePlayer.Hub.StopMove();
        ThePlayer.Hub.forceInfiniteStun();
        Run(activationCorou());
    }

    private IEnumerator<Wait> activationCorou()
    {
        startSound1.PlayAt(Position);
        Quake.Hum(3.5f, 0.5f);
        ldoAnimator.SetInt("state", Awake);
        ldoAnimator2.SetInt("state", Awake);
        int kind = KindFor(
            _Sc_playerPassiveStats.survivalBranchValue,
            _Sc_playerPassiveStats.attackBranchValue,
            _Sc_playerPassiveStats.energyBranchValue
        );
        yield return Wait.Seconds(1.25f);
        startSound2.PlayAt(Position);
        yield return Wait.Seconds(2);
        startSound2.PlayAt(Position);
        ldoAnimator2.SetInt("state", Decided);
        yield return Wait.Seconds(1.25f);
        ldoAnimator.SetInt("state", Decided + kind);
        reward(kind);
        yield return Wait.Seconds(2.5f);
        ldoAnimator.SetBool("end", true);
        ldoAnimator2.SetBool("end", true);
    }

    private IEnumerator<Wait> spawnRewardCorou(int kind)
    {
        endSound.PlayAt(Position);
        int rarity = Rng.Rules.Range(Rarity.Epic, Rarity.Legendary + 1);
        Effects.Play(EffectTags.S107SpawnPickUpFx, rewardSpawnPoint.Position);
        yield return Wait.Seconds(1);
        spawnReward(kind, rarity, rewardSpawnPoint);
        Quake.Rumble(1, 0.75f);
        spawnSound.PlayAt(Position);
        yield return Wait.Seconds(0.25f);
        ThePlayer.Hub.freeInfiniteStun();
    }
}
