namespace Korvan.Game;

/// <summary>Turns a gun: at once for the pointer, and for a stick smoothly, slowing down over an enemy.</summary>
public sealed class Sc_GunRotation : PlayerPart
{
    private const float SightLength = 200;

    public bool aimAssistOn = true;

    /// <summary>The share of the remaining turn that a second covers.</summary>
    public float turnSpeednew = 15;

    /// <summary>The turn speed over an enemy beyond <see cref="minDist"/>.</summary>
    public float turnSpeedAssist = 5;

    /// <summary>The turn speed over an enemy between <see cref="minDist2"/> and <see cref="minDist"/>.</summary>
    public float turnSpeedAssist2 = 3;
    public float minDist = 10;
    public float minDist2 = 10;

    /// <summary>Degrees added to a pointer's aim.</summary>
    public float offset = 5;

    public LayerMask myLayerMask;

    /// <summary>The tag of assisted targets.</summary>
    public string tagObj1 = "";

    // These end the lines without assisting.
    public string tagObj2 = "";
    public string tagObj3 = "";

    /// <summary>The aim line may be shown.</summary>
    public bool canShow;
    public LineRenderer? laserLineRenderer;
    public float laserWidth = 0.2f;

    /// <summary>The aim line's width at its far end.</summary>
    public float laserMaxLength = 0.2f;

    /// <summary>A debugging line along the stick's direction.</summary>
    public LineRenderer? laserLineRendererInput;
    public float laserWidthInput = 0.2f;
    public float laserMaxLengthInput = 0.2f;
    public Vector2 endPosition = new(50, 0);

    public bool useController;

    private bool canRotate = true;
    private Vector2 endPositionInput = new(50, 0);

    private _Sc_playerAnimState sc_anim = null!;
    private Sc_basicAttack _basicattk = null!;
    private float baseTurnSpeed;

    private bool MayTurn =>
        canRotate && !(_Sc_camera.Exists && (_Sc_camera.instance.inDialogue || _Sc_camera.instance.endDialogue));

    public void GetRefs() => sc_anim = Entity.Root.Require<_Sc_playerAnimState>();

    /// <summary>Aims by a stick.</summary>
    public void ProcessInput(float aimAngle)
    {
        useController = true;
        if (MayTurn)
            TurnTo(Maths.LerpAngle(Entity.Angle, aimAngle, turnSpeednew * Time.Delta));
        if (!aimAssistOn)
            return;
        Assist();
        var pointed = Physics.Ray(Position, Maths.Direction(aimAngle), SightLength, myLayerMask);
        if (
            pointed && (pointed.Entity.Tag == tagObj1 || pointed.Entity.Tag == tagObj2 || pointed.Entity.Tag == tagObj3)
        )
            endPositionInput = pointed.Point;
    }

    /// <summary>Aims by the pointer.</summary>
    public void MouseRot(float rot)
    {
        useController = false;
        hideLineRenderer();
        if (MayTurn)
            TurnTo(offset + rot);
    }

    public void hideLineRenderer()
    {
        if (laserLineRenderer != null)
            laserLineRenderer.Enabled = false;
    }

    public void sendDisableRot(float timeReceived)
    {
        canRotate = false;
        RunAfter(timeReceived, () => canRotate = true);
    }

    public void disaBleRotFix(bool active) => canRotate = active;

    public void DebugInputAim()
    {
        if (laserLineRendererInput != null)
            laserLineRendererInput.SetPoints(Position, endPositionInput);
    }

    protected override void OnCreated()
    {
        baseTurnSpeed = turnSpeednew;
        _basicattk = Require<Sc_basicAttack>();
        Taper(laserLineRenderer, laserWidth, laserMaxLength);
        Taper(laserLineRendererInput, laserWidthInput, laserMaxLengthInput);
    }

    private static void Taper(LineRenderer? line, float start, float end)
    {
        if (line != null)
            (line.StartWidth, line.EndWidth) = (start, end);
    }

    private void TurnTo(float angle)
    {
        Entity.Angle = angle;
        sc_anim.changeFacingDirection(Entity.Angle);
        sc_anim.changeFacingDirectionArme(Entity.Angle);
    }

    private void Assist()
    {
        var hit = Physics.Ray(Position, Entity.Right, SightLength, myLayerMask);
        if (!hit)
        {
            turnSpeednew = baseTurnSpeed;
            return;
        }
        endPosition = hit.Point;
        turnSpeednew = hit.Entity.Tag == tagObj1 ? TurnSpeedOver(hit.Entity) : baseTurnSpeed;
        ShowLine();
    }

    private float TurnSpeedOver(Entity hurtBox)
    {
        var distance = Entity.DistanceTo(hurtBox);
        if (distance <= minDist && distance <= minDist2)
            return baseTurnSpeed;
        if (hurtBox.Parent?.Get<_Sc_CharaHealthOpti>() is not { hasBigCollision: false })
            return turnSpeednew;
        return distance > minDist ? turnSpeedAssist : turnSpeedAssist2;
    }

    private void ShowLine()
    {
        // Both guns hear every aim, but the benched one has nothing to show.
        if (!InCombat || Hub.Gun != Entity)
            hideLineRenderer();
        else if (laserLineRenderer != null)
        {
            laserLineRenderer.Enabled |= canShow && !_basicattk.gunDead;
            laserLineRenderer.SetPoints(laserLineRenderer.Position, endPosition);
        }
    }
}
