namespace Korvan.Game;

/// <summary>Turns the player's state into animator parameters, for the active body and for the guns.</summary>
public sealed partial class _Sc_playerAnimState : PlayerPart
{
    private const string BaseSkin = "BASE";
    private const float ShieldHaste = 1.5f;

    // The calls that show one body count from 1.
    public const int PilotMesh = 1;
    public const int KorvanMesh = 2;

    /// <summary>How long the hit skin shows.</summary>
    public float hitTime;

    public int movementDirectionH = 1;
    public int movementDirectionV = 1;
    public bool movements;
    public bool death;
    public bool attack;
    public bool enterKorvan;
    public bool spawn;
    public bool win;
    public bool isInTutorial;

    /// <summary>E024 hurries the shield's clips.</summary>
    public bool shieldSpedUp;

    private int dashingDirection;
    private bool idle = true;
    private bool dash;
    private bool isHit;
    private bool enterKorvanloop;
    private bool shieldStart;
    private bool shieldLoop;
    private bool shieldEnd;
    private float gunAtkAnimTime = 0.01f;

    /// <summary>The active body.</summary>
    private int charAct;

    private HeroFigure pilot = null!;
    private HeroFigure korvan = null!;

    /// <summary>The active body's figure.</summary>
    public HeroFigure Figure => charAct == Sc_Switch.Korvan ? korvan : pilot;

    private bool InShieldPhase => shieldStart || shieldLoop || shieldEnd;

    private static bool GunIsLocked => _Sc_roundManager.InTutorial && !_Sc_TutorialProgression.instance.unlockedGun;

    public void GetRefs()
    {
        pilot = new(Entity[PlayerLayout.Pilot]);
        korvan = new(Entity[PlayerLayout.Korvan]);
        isInTutorial = _Sc_roundManager.InTutorial;
        Figure.Wear(BaseSkin);
        changeGunPos();
    }

    public void changeMovementBool(bool moving)
    {
        movements = moving && !dash;
        idle &= dash;
        changeFacingObject();
        setAnimatorParameters();
    }

    public void changeDashBool(bool dashing, int dashingDir, bool canMove)
    {
        (dash, dashingDirection, movements, idle) = (dashing, dashingDir, canMove, false);
        if (dashingDir is >= 1 and <= 3)
            changeFacingDash(1);
        else if (dashingDir > 4)
            changeFacingDash(0);
        setAnimatorParameters();
        if (!dashing)
            changeFacingObject();
    }

    public void changeGunAttack(bool attackReceived, float cdReceived)
    {
        gunAtkAnimTime = cdReceived;
        SetAttack(attackReceived);
        RunAfter(gunAtkAnimTime, () => SetAttack(false));
    }

    public void changeHitBool(bool hit)
    {
        if (isHit)
            return;
        isHit = hit;
        setAnimatorParameters();
        Figure.Wear(hit ? RigSkin.Hit : BaseSkin);
        if (hit)
            RunAfter(hitTime, EndHit);
    }

    public void changeCharacter(int charIndex)
    {
        charAct = charIndex;
        if (charAct == Sc_Switch.Korvan)
            SetCharacterMesh(KorvanMesh);
        pilot.GunRig.Renderer.Enabled = Figure == pilot;
        korvan.GunRig.Renderer.Enabled = Figure == korvan;
        Figure.Wear(BaseSkin);
        FaceLastAim();
        changeGunPos();
        setAnimatorParameters();
    }

    /// <param name="charVisible">1 shows the pilot and 2 the Korvan.</param>
    public void SetCharacterMesh(int charVisible)
    {
        if (charVisible is not (PilotMesh or KorvanMesh))
            return;
        pilot.Show(charVisible == PilotMesh);
        korvan.Show(charVisible == KorvanMesh);
    }

    public void showGun(bool show)
    {
        if (show && (GunIsLocked || shieldStart || death))
            return;
        Figure.GunRig.Renderer.Enabled = show;
    }

    public void checkIdle()
    {
        if (idle || dash || movements || spawn || win)
            return;
        idle = true;
        setAnimatorParameters();
    }

    public void setAnimatorParameters()
    {
        if (!InShieldPhase)
            checkIdle();
        if (death)
            return;
        PushBody(Figure.Animator);
        PushGun(pilot.GunAnimator);
        PushGun(korvan.GunAnimator);
        pilot.Rig.TimeScale = shieldSpedUp && InShieldPhase ? ShieldHaste : 1;
    }

    private void PushBody(Animator animator)
    {
        animator.SetInt("facingDirectionV", animFacingDirectionV);
        animator.SetInt("facingDirectionH", animFacingDirectionH);
        animator.SetInt("dashingDirection", dashingDirection);
        animator.SetInt("movementDirectionH", movementDirectionH);
        animator.SetInt("movementDirectionV", movementDirectionV);
        animator.SetBool("idle", idle);
        animator.SetBool("movement", movements);
        animator.SetBool("dash", dash);
        animator.SetBool("death", death);
        animator.SetBool("hit", isHit);
        if (Figure == pilot)
        {
            animator.SetBool("shieldStart", shieldStart);
            animator.SetBool("shieldLoop", shieldLoop);
            animator.SetBool("shieldEnd", shieldEnd);
            animator.SetBool("spawn", spawn);
            animator.SetBool("win", win);
        }
        if (isInTutorial)
            PushKorvanEntry(animator);
    }

    private void PushKorvanEntry(Animator animator)
    {
        animator.SetBool("enterKorvan", enterKorvan);
        animator.SetBool("enterKorvanloop", enterKorvanloop);
    }

    private void PushGun(Animator animator)
    {
        animator.SetInt("facingDirectionArme", facingDirectionArme);
        animator.SetBool("idle", idle);
        animator.SetBool("hit", isHit);
    }

    private void SetAttack(bool attacking)
    {
        attack = attacking;
        pilot.GunAnimator.SetBool("attack", attacking);
        korvan.GunAnimator.SetBool("attack", attacking);
    }

    private void EndHit()
    {
        isHit = false;
        pilot.Wear(BaseSkin);
        korvan.Wear(BaseSkin);
    }
}
