namespace Korvan.Game;

public sealed partial class _Sc_playerAnimState
{
    public const float spawnShowDelay = 0.5f;
    public const float SpawnTime = 1.8f;
    public const float WinTime = 2.667f;

    private const float KorvanEntryStun = 5;
    private const int DeadOrder = 4;

    private static readonly Vector2 OffStage = new(-9999, 0);
    private static readonly Vector2 DeathBackgroundOffset = new(-0.577f, -9.5f);

    public _Sc_audioEvent? spawnSound;
    public _Sc_audioEvent? winSound;

    public void deathAnim()
    {
        death = true;
        Figure.Animator.SetBool("dead", true);
        showGun(false);
        if (Figure == pilot)
            pilot.Face(!FacesRight);
        SortPilot(aboveBackdrop: true);
        pilot.Rig.Reinitialize();
        Effects
            .Place<_Sc_PlayerDeathBackgroundAnimState>(
                EffectTags.PlayerdeathBackGround,
                Position + DeathBackgroundOffset,
                Entity.Angle
            )
            ?.setState();
    }

    public void unKill()
    {
        death = false;
        pilot.Animator.SetBool("dead", false);
        korvan.Animator.SetBool("dead", false);
        setAnimatorParameters();
        SortPilot(aboveBackdrop: false);
        if (_Sc_PlayerDeathBackgroundAnimState.instance != null)
            _Sc_PlayerDeathBackgroundAnimState.instance.Entity.Active = false;
    }

    /// <summary>The tutorial's first climb into the Korvan.</summary>
    public void enterKorvanAnim()
    {
        enterKorvan = true;
        dash = movements = false;
        Figure.Face(right: true);
        Hub.StopMove();
        Hub.Stun(KorvanEntryStun);
        Hub.sc_dash.stopDashOnBoarding();
        PushKorvanEntry(Figure.Animator);
        showGun(false);
    }

    public void stopEnterKorvan()
    {
        enterKorvan = enterKorvanloop = false;
        PushKorvanEntry(pilot.Animator);
        PushKorvanEntry(korvan.Animator);
        showGun(true);
    }

    public void startShieldAnim() => SetShieldPhase(start: true);

    public void startShieldLoopAnim() => SetShieldPhase(loop: true);

    public void startShieldEndAnim() => SetShieldPhase(end: true);

    public void stopAllShieldAnims() => SetShieldPhase();

    public void startSpawnAnim()
    {
        Physics.Teleport(Entity, OffStage);
        SortPilot(aboveBackdrop: false);
        showGun(false);
        spawn = true;
        setAnimatorParameters();
        RunAfter(spawnShowDelay, () => Physics.Teleport(Entity, Vector2.Zero));
        RunAfter(SpawnTime, BackToIdle);
        spawnSound.PlayFlat();
    }

    public void startWinAnim()
    {
        showGun(false);
        ClearPoses();
        win = true;
        RunAfter(WinTime, BackToIdle);
        setAnimatorParameters();
        winSound.PlayFlat();
    }

    public void instantIdle()
    {
        isHit = false;
        hitTime = 0;
        ClearPoses();
        BackToIdle();
    }

    private void SetShieldPhase(bool start = false, bool loop = false, bool end = false)
    {
        (shieldStart, shieldLoop, shieldEnd) = (start, loop, end);
        setAnimatorParameters();
    }

    private void ClearPoses()
    {
        dash = movements = death = attack = spawn = win = false;
        enterKorvan = enterKorvanloop = shieldStart = shieldLoop = shieldEnd = false;
        idle = true;
    }

    private void BackToIdle()
    {
        spawn = win = false;
        idle = true;
        showGun(true);
        setAnimatorParameters();
    }

    private void SortPilot(bool aboveBackdrop)
    {
        pilot.Body.Require<SortingGroup>().Enabled = !aboveBackdrop;
        pilot.Rig.Renderer.SortingLayer = aboveBackdrop ? SortingLayer.GrosEffets : SortingLayer.Midground;
        pilot.Rig.Renderer.SortingOrder = aboveBackdrop ? DeadOrder : 0;
    }
}
