namespace Korvan.Game;

public sealed partial class _Sc_camera
{
    private const float FightSize = 35;
    private const float BossFightSize = 38;

    public float defaultOrthographicSize = 16.5f;
    public float combatOrtographicSize;
    public float originalOrthograpicSize;
    public bool inBossFight;
    public float bossOrtographicSize = 20;

    /// <summary>The blend of the dialogue view, and the base of most other zoom blends.</summary>
    public float DialZoomSpeed = 0.05f;
    public bool inZoomSwitch;
    public float switchOrtographicSize = 12.5f;
    public float switchZoomSpeed = 0.1f;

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

    public CurvePlayback urgencyCurve = null!;
    public CurvePlayback endRoomCurve = null!;
    public CurvePlayback endRoomCurveBoss = null!;
    public CurvePlayback startBiomeCurve = null!;
    public CurvePlayback startResetCurve = null!;
    public CurvePlayback smoothCurveMouse = null!;
    public CurvePlayback smoothCurveController = null!;

    private float BoxZoomBlend => DialZoomSpeed * 1.5f;

    public void setDefaultOrthoGrpahicSize(float size) => defaultOrthographicSize = size;

    public void setIncombat(bool inCombat) =>
        defaultOrthographicSize = inCombat ? combatOrtographicSize : originalOrthograpicSize;

    private void ZoomToward(float size, float blend) => cameraComp.Size = Maths.Lerp(cameraComp.Size, size, blend);

    private void StepRoomZooms()
    {
        if (canUseUrgencyCam && !(endroomCam || startRoomCam || startRoomCamBoss || endroomCamBoss))
            PlaySize(urgencyCurve);
        if (startRoomCam)
            defaultOrthographicSize = FightSize;
        if (startRoomCamBoss)
            defaultOrthographicSize = BossFightSize;
        startRoomCam = startRoomCamBoss = false;
        endroomCam = endroomCam && PlaySize(endRoomCurve);
        endroomCamBoss = endroomCamBoss && PlaySize(endRoomCurveBoss);
    }

    private void StepOpeningZooms()
    {
        startBiomeCam = startBiomeCam && PlaySize(startBiomeCurve, blend: DialZoomSpeed * 3);
        startResetCam = startResetCam && PlaySize(startResetCurve, blend: DialZoomSpeed * 50);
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
        canChangeSmooth = smoothCurveMouse.Advance() & smoothCurveController.Advance();
        Entity[0].Active = !canChangeSmooth;
        smoothTime = smoothCurveMouse.Value;
        smoothTimeJoystick = smoothCurveController.Value;
    }
}
