namespace Korvan.Game;

/// <summary>The gong that calls one wave at each use.</summary>
public sealed class _Sc_Interact_S208 : SetPiece
{
    private const int LoweredOrder = 101;

    private static readonly string[] ProgressFlags = ["idle", "open", "up", "goDown"];

    public _Sc_TriggerSalleEnemies myCombatRoom = null!;
    public _Sc_S208AnimState _sc_S208Anim = null!;
    public Entity FxParent = null!;

    /// <summary>Heaps up the winnings.</summary>
    public Animator socleAnimator = null!;

    /// <summary>Shows what the next wave would add to them.</summary>
    public Animator progressObjAnimator = null!;
    public SortingGroup progressObjSortingParent = null!;
    public _Sc_audioEvent? startSound;
    public _Sc_audioEvent? exploSound;

    public bool canSpawnWave = true;

    /// <summary>The waves that have been cleared.</summary>
    public int currentPhase;

    /// <summary>A wave runs, or has been called.</summary>
    public bool inCombat;

    private bool combatLaunched;
    private Sequence progressMove;

    public override bool IsInService => canInteract || inCombat;

    public override void Interact()
    {
        if (!canSpawnWave || !TryBeginUse())
            return;
        startSound.PlayAt(Position);
        if (combatLaunched)
            setGoDown();
        (combatLaunched, inCombat, canSpawnWave) = (true, true, false);
        Quake.Shake(1, 1);
        Effects.Play(EffectTags.S208StartWaveFx, FxParent.Position);
        RunAfter(0.6f, StartWave);
    }

    public void setSocleState(bool ending) => socleAnimator.SetInt("state", ending ? 0 : currentPhase);

    public void launchAnim()
    {
        Effects.Play(EffectTags.S208NextStepFx, FxParent.Position);
        RunAfter(0.35f, ShowPhase);
    }

    public void setProgressObjUpAnim()
    {
        progressObjAnimator.SetInt("state", currentPhase);
        MoveProgress("up", 1.5f, setOpenIdleAnim);
    }

    public void setGoDown() => MoveProgress("goDown", 2.25f, () => RestProgress(isUp: false));

    private void StartWave()
    {
        myCombatRoom.fightIsOver = myCombatRoom.hasBeenlaunched = false;
        myCombatRoom.startFight();
    }

    private void ShowPhase()
    {
        _sc_S208Anim.setActiveAnim(currentPhase);
        Quake.Shake(0.15f, 4);
        exploSound.PlayAt(Position);

        // Whoever ends the wave at the gong need not step away to be offered the next.
        OfferItself();
    }

    private void MoveProgress(string flag, float seconds, Action rest)
    {
        Stop(progressMove);
        progressObjAnimator.SetOnly(flag, ProgressFlags);
        progressMove = RunAfter(seconds, rest);
    }

    private void setOpenIdleAnim() => RestProgress(isUp: true);

    private void RestProgress(bool isUp)
    {
        progressObjAnimator.SetOnly("idle", ProgressFlags);
        progressObjAnimator.SetBool("open", isUp);
        progressObjSortingParent.SortingLayer = isUp ? SortingLayer.Midground : SortingLayer.Background;
        progressObjSortingParent.SortingOrder = isUp ? 0 : LoweredOrder;
    }
}
