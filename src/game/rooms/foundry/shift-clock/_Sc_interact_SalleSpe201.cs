namespace Korvan.Game;

/// <summary>The clock whose fight is won by outlasting its countdown, or better by killing everything first.</summary>
public sealed class _Sc_interact_SalleSpe201 : SetPiece
{
    private const float LowTime = 5;
    private const int HighestLegendaryRoll = 10;

    public _Sc_TriggerSalleEnemies? myCombatRoom;

    /// <summary>Shown while the countdown runs.</summary>
    public Entity fxParent = null!;
    public Entity S201TimerTextParent = null!;

    /// <summary>The seconds that are left.</summary>
    public float survivalTime = 10;
    public Label s201Text = null!;
    public _Sc_chest102TimerAnimator TimerAnim = null!;
    public Entity rewardSpawnPoint = null!;
    public _Sc_S201LdoAnimState _s201LdoAnimState = null!;
    public _Sc_audioEvent? startSound;
    public _Sc_audioEvent? endSound;

    public bool timerOn;

    /// <summary>The time that is left at each step of the needle.</summary>
    private readonly float[] clockSteps = new float[_Sc_S201LdoAnimState.Eighths];
    private int currentClockStep;
    private bool canDisplay = true;
    private bool gaveReward;

    public override void Interact()
    {
        if (!playerInTrigger || myCombatRoom == null || !TryBeginUse())
            return;
        _s201LdoAnimState.spawnNeedle(_Sc_S201LdoAnimState.Eighths - 1);
        Effects.Play(EffectTags.S201ActivateFx, Position);
        fxParent.Active = true;
        myCombatRoom.startFight();
        S201TimerTextParent.Active = timerOn = true;
        TimerAnim.setStart();
        startSound.PlayAt(Position);
    }

    /// <summary>Stops the countdown as a win.</summary>
    public void cancelTimer()
    {
        survivalTime = 0;
        canDisplay = timerOn = fxParent.Active = false;
        TimerAnim.setWin();
        Run(rewardDelay(Roll.From0To99.AtMost(HighestLegendaryRoll) ? Rarity.Legendary : Rarity.Epic));
    }

    protected override void OnStart()
    {
        for (int i = 0; i < clockSteps.Length; i++)
            clockSteps[i] = survivalTime * (clockSteps.Length - 1 - i) / clockSteps.Length;
        S201TimerTextParent.Active = false;
    }

    protected override void OnFrame()
    {
        if (!timerOn)
            return;
        if (survivalTime > 0)
            CountDown();
        else
            TimeOut();
    }

    private void CountDown()
    {
        survivalTime -= Time.Delta;
        s201Text.Text = ClockText.Of(MathF.Max(0, survivalTime));
        if (survivalTime < LowTime)
            TimerAnim.setLow();
        if (!canDisplay || survivalTime > clockSteps[currentClockStep])
            return;
        _s201LdoAnimState.setstate(++currentClockStep);
        canDisplay = currentClockStep < clockSteps.Length - 1;
    }

    private void TimeOut()
    {
        _s201LdoAnimState.setstate(_Sc_S201LdoAnimState.Eighths);
        survivalTime = 0;
        canDisplay = timerOn = fxParent.Active = false;
        TimerAnim.setLose();
        myCombatRoom!.S102ForcedEndFight();
        Run(rewardDelay(Rarity.Epic));
    }

    private IEnumerator<Wait> rewardDelay(int rarity)
    {
        Effects.Play(EffectTags.S201EndFx, _s201LdoAnimState.dial.Position);
        yield return Wait.Seconds(1);
        Effects.Play(EffectTags.WeaponVanish, rewardSpawnPoint.Position);
        yield return Wait.Seconds(0.3f);
        SpawnReward(rarity);
        endSound.PlayAt(Position);
    }

    private void SpawnReward(int rarity)
    {
        if (gaveReward)
            return;
        gaveReward = true;
        Loot.Place(Rng.Rules.Pick(Loot.Gear), rewardSpawnPoint.Position, rarity);
    }
}
