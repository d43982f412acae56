namespace Korvan.Game;

/// <summary>A sarcophagus: money and an item or, from the cursed one, the room's fight.</summary>
public sealed class _Sc_interact_S108 : SetPiece
{
    private const int NaniteOdds = 20;

    private static readonly Wait LidOpens = Wait.Seconds(0.5f);

    /// <summary>The waves of money.</summary>
    public int crebukNumber = 1;

    /// <summary>Out of 20.</summary>
    public int naniteChance = 1;
    public _Sc_TriggerSalleEnemies? myCombatRoom;
    public _Sc_spawnObject_S103 _sc_spawnObjectS103 = null!;
    public _Sc_S108ldoAnim _sc_S108ldoAnim = null!;
    public _Sc_audioEvent? interactSound;
    public _Sc_audioEvent? ExploSound;
    public _Sc_audioEvent? ExploSound2;

    public bool isCursed;

    private int moneyType = Currency.Crebuks;

    private Vector2 Mouth => _sc_spawnObjectS103.Position;

    private _Sc_sarcophageParent_S108 _sc_sarcophageParentS108 => Entity.GetInParents<_Sc_sarcophageParent_S108>()!;

    public override void Interact()
    {
        if (!TryBeginUse())
            return;
        _sc_S108ldoAnim.setOpenANim();
        Run(isCursed ? launchOpenCursed() : launchOpen());
        interactSound.PlayFlat();
        Require<Collider>().Enabled = false;
    }

    public void destroyMe()
    {
        Effects.Play(EffectTags.DeathEnemy, Mouth);
        Effects.Play(EffectTags.BurstImpact, Mouth);
        Entity.Parent!.Destroy();
    }

    protected override void OnStart()
    {
        crebukNumber = Rng.Rules.Range(1, 3);
        if (Rng.Rules.Range(0, NaniteOdds) < naniteChance)
            moneyType = Currency.Nanites;
    }

    private IEnumerator<Wait> launchOpen()
    {
        Quake.Shake(1, 0.5f);
        yield return LidOpens;
        Effects.Play(EffectTags.S108openGoldFx, Mouth);
        _Sc_debugMoneySpawner.instance.instantiateMoney(Mouth, moneyType, crebukNumber);
        _sc_spawnObjectS103.launchSpawn(fromShop: false);
    }

    private IEnumerator<Wait> launchOpenCursed()
    {
        Quake.Shake(0.35f, 0.5f);
        yield return LidOpens;
        Quake.Shake(0.75f, 12);
        _sc_sarcophageParentS108.destroySarco();
        Effects.Play(EffectTags.S104StartFightFx, Mouth);
        ExploSound.PlayFlat();
        ExploSound2.PlayFlat();
        myCombatRoom?.startFight();
    }
}
