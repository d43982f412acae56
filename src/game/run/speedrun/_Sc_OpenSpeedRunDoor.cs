namespace Korvan.Game;

/// <summary>A gate that opens only for a biome time, or a boss time, within its goal.</summary>
public sealed class _Sc_OpenSpeedRunDoor : Component
{
    private const int Shut = 0;
    private const int Opening = 1;
    private const int Open = 2;

    /// <summary>The gate judges the boss time, and not the biome's.</summary>
    public bool isBoss;
    public float goalTime;
    public _Sc_simpleAudioEvent? openSound;

    private bool canBeOpened;
    private bool isOpen;

    private bool isInTrigger;
    private int currentBiomeSaved;

    internal string? CurrentPrompt => isInTrigger && !isOpen ? _Sc_openDoor.Prompt : null;

    private Entity Gate => Entity.Parent!;

    private _Sc_speedRunDoorPopUpAnim _speedRunPopUp => Gate[GateLayout.PopUp].Require<_Sc_speedRunDoorPopUpAnim>();

    private Entity coll => Gate[GateLayout.ClosedCollider];

    private Entity coll2 => Gate[GateLayout.OpenCollider];

    private float StampedTime
    {
        get
        {
            var stamps = _Sc_TimeStamps.instance.stampTable[currentBiomeSaved];
            return isBoss ? stamps.bossTime : stamps.biomeTime;
        }
    }

    public void checkChono(int currentBiome)
    {
        currentBiomeSaved = currentBiome;
        canBeOpened = StampedTime <= goalTime;
    }

    public void Interact()
    {
        if (isInTrigger && !isOpen && canBeOpened)
        {
            isOpen = true;
            SetState(Opening);
            Prompts.Hide();
            openSound.PlayFlat(lifetime: 15);
            _Sc_AchievmentsManager.Report(Achievement.SpeedrunDoorOpened);
            _Sc_AchievmentsManager.Report(Achievement.SpeedrunDoorCounted);
        }
        else if (!canBeOpened)
        {
            _speedRunPopUp.SetState(_Sc_speedRunDoorPopUpAnim.Locked);
        }
    }

    public void SetState(int state)
    {
        var animator = Gate[GateLayout.Leaves].Require<Animator>();
        animator.SetBool("idleClose", state == Shut);
        animator.SetBool("open", state == Opening);
        animator.SetBool("idleOpen", state == Open);
        if (state == Opening)
            Run(Opens());
    }

    public void ResetDoor()
    {
        StopAll();
        LetThrough(false);
        canBeOpened = isOpen = isInTrigger = false;
        _speedRunPopUp.Reset();
        SetState(Shut);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!other.IsPlayer())
            return;
        isInTrigger = true;
        ThePlayer.Hub.GetSpeedRunDoor(this);
        if (isOpen)
            return;
        _speedRunPopUp.setGoalTime(goalTime);
        _speedRunPopUp.setCurrentTime(StampedTime);
        _speedRunPopUp.SetState(_Sc_speedRunDoorPopUpAnim.Opening);
        _Sc_openDoor.ShowPrompt();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (!other.IsPlayer() || !Sc_Cerveau.Exists)
            return;
        isInTrigger = false;
        ThePlayer.Hub.GetSpeedRunDoor(door: null);
        Prompts.Hide();
    }

    private IEnumerator<Wait> Opens()
    {
        yield return Wait.Seconds(0.24f);
        _Sc_screenShakeTween.instance.Shake(1.8f, force: 0.2f, fadeOUt: false);
        yield return Wait.Seconds(1.85f);
        LetThrough(true);
        SetState(Open);
    }

    private void LetThrough(bool open) => (coll.Active, coll2.Active) = (!open, open);
}
