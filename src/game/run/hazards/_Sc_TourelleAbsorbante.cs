/*
 * Alternates between its effects on a timer in Cycle while OnTriggerEnter counts the player's
 * shots. At maxCharge, Release pays coins or fires the ally guns of the current effect, then
 * Recharge empties the crystal, waits resetTime and starts a new Cycle from the first effect. The
 * flag canIncrease marks a crystal that takes charge, and roomEnded keeps it spent for good. Look,
 * marks and guns are found by child position or through effectTable, which needs at least one
 * entry.
 */
namespace Korvan.Game;

/// <summary>A crystal that soaks up the player's shots. When full it fires its current effect, or pays coins once.</summary>
public sealed class _Sc_TourelleAbsorbante : Component
{
    /// <summary>The child whose children are the charge marks.</summary>
    public const int MarksChild = 6;
    public const string MoneySkin = "Monnaie";
    public const string SpentSkin = "Decharge";

    public List<effects> effectTable = [];
    public int maxCharge;
    public float resetTime;

    /// <summary>The percent chance of the coin state at each change of state.</summary>
    public int chanceMoney;
    public float moneyTimer;
    public _Sc_bossRoomSpawnMoney? _spawnMoney;
    public Template? FxActivation;

    public bool moneyState;
    public bool canSpawnCash = true;
    public bool canIncrease = true;

    private int currentCharge;
    private int currentState;
    private bool roomEnded;
    private Sequence cycle;

    /// <summary>
    /// The look must stay the last child: one appended after it would be taken for the look, and
    /// myAnimator would fail if it had no Animator.
    /// </summary>
    private Entity Look => Entity[Entity.ChildCount - 1];

    private Animator myAnimator => Look.Require<Animator>();

    private Entity chargeSpriteParent => Entity[MarksChild];

    /// <summary>
    /// Spent comes before coins, because moneyState can still be true while the crystal is
    /// discharged.
    /// </summary>
    private string CurrentSkin =>
        !canIncrease ? SpentSkin
        : moneyState ? MoneySkin
        : effectTable[currentState].skinName;

    public void endRoomDisable()
    {
        (roomEnded, moneyState) = (true, false);
        Discharge();
    }

    protected override void OnStart() => cycle = Run(Cycle());

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Layer != Layers.PlayerProj || !canIncrease || roomEnded)
            return;
        SetCharge(currentCharge + 1);
        if (currentCharge >= maxCharge)
            Release();
    }

    private IEnumerator<Wait> Cycle()
    {
        SetSkin(effectTable[currentState].skinName);
        while (true)
        {
            yield return Wait.Seconds(moneyState ? moneyTimer : effectTable[currentState].availibityTime);
            moneyState = Roll.From0To100.AtMost(chanceMoney) && canSpawnCash;
            // A coin turn does not advance the effect, so the next ordinary turn goes on from the
            // one before it. Three effects run 0, 1, 2, 0.
            if (!moneyState)
                currentState = (currentState + 1) % effectTable.Count;
            myAnimator.SetBool("switch", true);
            RunAfter(0.15f, () => myAnimator.SetBool("switch", false));
            // CurrentSkin is read when the delay ends, so a crystal discharged in the meantime
            // shows the spent skin.
            RunAfter(0.05f, () => SetSkin(CurrentSkin));
        }
    }

    private void Release()
    {
        // The collider stays off until Recharge turns it on again, so shots pass without charging.
        Require<BoxCollider>().Enabled = false;
        FxActivation?.Spawn(Position);
        if (moneyState)
        {
            _spawnMoney?.spawnMoney();
            canSpawnCash = false;
        }
        else
        {
            // The guns are read from currentState, so this must come before Recharge sets it back
            // to 0.
            foreach (var gun in effectTable[currentState].gun.GetAll<_Sc_LdoAllyShoot>())
                gun.checkTirLaunch();
        }
        Run(Recharge());
    }

    private IEnumerator<Wait> Recharge()
    {
        Discharge();
        yield return Wait.Seconds(resetTime);
        // If the room ended during the wait, the collider stays off and the spent look remains.
        if (roomEnded)
            yield break;

        myAnimator.SetBool("recharge", true);
        Require<BoxCollider>().Enabled = true;
        (currentState, moneyState, canIncrease) = (0, false, true);
        cycle = Run(Cycle());
        yield return Wait.Seconds(1);
        myAnimator.SetBool("recharge", false);
        // The crystal takes shots during this last second with its marks hidden. If it was filled
        // again or the room ended by now, canIncrease is false and the marks stay hidden.
        chargeSpriteParent.Active = canIncrease;
    }

    private void Discharge()
    {
        // The cycle must stop, or its next turn would change the state of a spent crystal.
        cycle.Stop();
        canIncrease = false;
        SetSkin(SpentSkin);
        SetCharge(0);
        chargeSpriteParent.Active = false;
    }

    private void SetCharge(int charge)
    {
        currentCharge = charge;
        // A charge of 2 lights marks 0 and 1. A charge above the number of marks lights them all.
        for (int i = 0; i < chargeSpriteParent.ChildCount; i++)
            chargeSpriteParent[i].Active = i < charge;
    }

    private void SetSkin(string skin)
    {
        // Without a Rig, or with a skin it lacks, the look stays as it is.
        if (Look.Get<Rig>() is { } rig && rig.HasSkin(skin))
            rig.SetSkin(skin);
    }

    /// <summary>One state: the object with its ally guns, how long the state lasts, and its skin.</summary>
    public sealed record effects(Entity gun, float availibityTime, string skinName);
}
