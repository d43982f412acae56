namespace Korvan.Game;

public sealed partial class _Sc_camera
{
    public const float FightSize = 35;
    public const float BossFightSize = 38;

    public float defaultOrthographicSize = 16.5f;
    public float combatOrtographicSize;
    public float bossOrtographicSize = 20;

    /// <summary>The blend of the dialogue view, and the base of most other zoom blends.</summary>
    public float DialZoomSpeed = 0.05f;
    public float switchOrtographicSize = 12.5f;
    public float switchZoomSpeed = 0.1f;

    // Each curve is read from 0 to its time, at its speed.
    public Curve urgencyCurve = null!;
    public float urgencyLoopTime;
    public float urgencySpeed;

    public Curve endRoomCurve = null!;
    public Curve endRoomCurveBoss = null!;
    public float endRoomTime;
    public float endRoomSpeed;

    public Curve startBiomeCurve = null!;
    public float startBiomeTime = 1;
    public float startBiomeSpeed = 1;

    public Curve startResetCurve = null!;
    public float startResetTime = 1;
    public float startResetSpeed = 10;

    public Curve smoothCurveMouse = null!;
    public Curve smoothCurveController = null!;
    public float totalTimeSmooth = 1;
    public float smoothSpeed = 0.75f;

    public bool inBossFight;
    public bool inZoomSwitch;

    // Each flag is a request from another system; the camera clears it when the zoom is over.
    public bool startRoomCam;
    public bool startRoomCamBoss;
    public bool endroomCam;
    public bool endroomCamBoss;
    public bool startBiomeCam;
    public bool startResetCam;
    public bool canChangeSmooth;

    /// <summary>While set, the size breathes along <see cref="urgencyCurve"/>.</summary>
    public bool canUseUrgencyCam;

    private float originalOrthograpicSize;

    /// <summary>The default size that the breathing has taken the place of.</summary>
    private float? steadySize;

    private CurvePlayback Urgency => field ??= new(urgencyCurve, urgencyLoopTime, urgencySpeed);

    private CurvePlayback RoomEnd => field ??= new(endRoomCurve, endRoomTime, endRoomSpeed);

    private CurvePlayback BossRoomEnd => field ??= new(endRoomCurveBoss, endRoomTime, endRoomSpeed);

    private CurvePlayback BiomeStart => field ??= new(startBiomeCurve, startBiomeTime, startBiomeSpeed);

    private CurvePlayback RunStart => field ??= new(startResetCurve, startResetTime, startResetSpeed);

    private CurvePlayback Smoothing => field ??= new(smoothCurveMouse, totalTimeSmooth, smoothSpeed);

    /// <summary>Whether the view is on its way back from a fight that is over.</summary>
    private bool LeavesFight => endroomCam || endroomCamBoss;

    private float BoxZoomBlend => DialZoomSpeed * 1.5f;

    public void setDefaultOrthoGrpahicSize(float size) => defaultOrthographicSize = size;

    public void setIncombat(bool inCombat) =>
        defaultOrthographicSize = inCombat ? combatOrtographicSize : originalOrthograpicSize;

    private void ZoomToward(float size, float blend) => cameraComp.Size = Maths.Lerp(cameraComp.Size, size, blend);

    private void StepRoomZooms()
    {
        if (steadySize is { } size)
            (defaultOrthographicSize, steadySize) = (size, null);
        if (startRoomCam)
            defaultOrthographicSize = FightSize;
        if (startRoomCamBoss)
            defaultOrthographicSize = BossFightSize;
        if (startRoomCam || startRoomCamBoss)
            CancelRoomEnd();
        startRoomCam = startRoomCamBoss = false;

        endroomCam = endroomCam && PlaySize(RoomEnd);
        endroomCamBoss = endroomCamBoss && PlaySize(BossRoomEnd);
        if (canUseUrgencyCam)
            Breathe();
    }

    private void Breathe()
    {
        steadySize = defaultOrthographicSize;
        if (LeavesFight)
        {
            // The Korvan's view is wider than the resting one, and would jump back out to it.
            defaultOrthographicSize = MathF.Max(defaultOrthographicSize, urgencyCurve.Evaluate(0));
            return;
        }
        Urgency.Advance();
        defaultOrthographicSize = Urgency.Value;
    }

    // Left to run, it would hold the whole of the next fight at the resting size.
    private void CancelRoomEnd()
    {
        endroomCam = endroomCamBoss = false;
        RoomEnd.Rewind();
        BossRoomEnd.Rewind();
    }

    private void StepOpeningZooms()
    {
        startBiomeCam = startBiomeCam && PlaySize(BiomeStart, blend: DialZoomSpeed * 3);
        startResetCam = startResetCam && PlaySize(RunStart, blend: DialZoomSpeed * 50);
    }

    /// <summary>Makes a curve's next value the default size, and answers whether the curve goes on.</summary>
    private bool PlaySize(CurvePlayback curve, float blend = 0)
    {
        if (!curve.Advance())
            return false;
        defaultOrthographicSize = curve.Value;
        ZoomToward(curve.Value, blend);
        return true;
    }

    private void StepSmoothing()
    {
        if (!canChangeSmooth)
            return;
        canChangeSmooth = Smoothing.Advance();
        Entity[0].Active = !canChangeSmooth;
        if (!canChangeSmooth)
            return;
        smoothTime = Smoothing.Value;
        smoothTimeJoystick = smoothCurveController.Evaluate(Smoothing.Elapsed);
    }
}
