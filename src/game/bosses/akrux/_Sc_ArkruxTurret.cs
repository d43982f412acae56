namespace Korvan.Game;

/// <summary>A turret that Akrux places: it shows its aim, spins a beam around itself for a while, and goes.</summary>
public sealed class _Sc_ArkruxTurret : Component
{
    public float startUpSign;
    public float signTime;
    public float signRedTime;

    /// <summary>The beam stands still for this long before its spin, and for <see cref="deathTime"/> after it.</summary>
    public float spinStartUp;
    public float spinTime = 4;
    public float deathTime;
    public float rayDist = 100;
    public LayerMask ldLayer = LayerMask.None;
    public LineRenderer _lineRendSign = null!;
    public LineLook signMaterial = LineLook.Plain;
    public LineLook signRedMaterial = LineLook.Plain;
    public LineRenderer _lineRendLaserCore = null!;
    public LineRenderer _lineRendLaserBodrer = null!;
    public LineRenderer _lineRendLaserLightning = null!;

    /// <summary>Degrees a second.</summary>
    public float spinSpeed = 90;
    public EdgeCollider _edgeColl = null!;
    public Entity? startPointFx;
    public Entity? endPointFx;
    public _Sc_audioEvent? spawnSound;
    public _Sc_audioEvent? signSound;
    public _Sc_audioEvent? attkSound;

    public bool canSpin;
    public bool canSign;

    private bool canLaser;

    private Entity laserParent = null!;
    private Entity origin = null!;
    private Entity target = null!;
    private LineRenderer[] beamLines = [];
    private float trueSpinSpeed;
    private _Sc_BossSateliteLists? bossSateliteList;

    public void ManualStart(_Sc_BossSateliteLists? newBossSatelite)
    {
        ShowFlares(false);
        bossSateliteList = newBossSatelite;
        Require<_Sc_AkruxTurretAnimState>().manualStart();
        spawnSound.PlayAt(Position);
        Run(TurretCorou());
    }

    public void callSign(bool red, bool activate)
    {
        if (activate)
            signSound.PlayAt(Position);
        canSign = _lineRendSign.Enabled = activate;
        _lineRendSign.Look = red ? signRedMaterial : signMaterial;
    }

    /// <summary>Takes the turret away at once. It stays on its boss's list.</summary>
    public void cancelTurret() => Entity.Active = false;

    protected override void OnCreated()
    {
        laserParent = Entity[AkruxTurretLayout.Pivot];
        origin = Entity[AkruxTurretLayout.Muzzle];
        target = Entity[AkruxTurretLayout.BeamEnd];
        beamLines = [_lineRendLaserCore, _lineRendLaserBodrer, _lineRendLaserLightning];
    }

    // However it ends, its next use starts with neither a line nor a beam.
    protected override void OnDeactivated()
    {
        canLaser = canSpin = false;
        callSign(red: false, activate: false);
        ShowFlares(false);
        _edgeColl.Enabled = false;
        foreach (var line in beamLines)
            line.Enabled = false;
    }

    protected override void OnFrame()
    {
        if (canSpin)
            laserParent.LocalAngle += trueSpinSpeed * Time.Delta;
        if (canSign && FindWall())
            _lineRendSign.SetPoints(origin.Position, target.Position);
        if (canLaser)
            DrawBeam();
    }

    private IEnumerator<Wait> TurretCorou()
    {
        yield return Wait.Seconds(startUpSign);
        callSign(red: false, activate: true);
        yield return Wait.Seconds(signTime);
        callSign(red: true, activate: true);
        yield return Wait.Seconds(signRedTime);
        callSign(red: true, activate: false);
        canLaser = true;
        attkSound.PlayAt(Position);
        yield return Wait.Seconds(spinStartUp);
        trueSpinSpeed = Rng.Rules.Range(0, 100) >= 50 ? spinSpeed : -spinSpeed;
        canSpin = true;
        yield return Wait.Seconds(spinTime);
        canSpin = false;
        yield return Wait.Seconds(deathTime);
        if (bossSateliteList != null)
            bossSateliteList.AddTurret(this, add: false);
        Entity.Active = false;
    }

    private bool FindWall()
    {
        var wall = Probe.Ahead(origin, rayDist, ldLayer);
        if (wall)
            target.Position = wall.Point;
        return wall;
    }

    private void DrawBeam()
    {
        ShowFlares(true);
        if (!FindWall())
            return;
        foreach (var line in beamLines)
        {
            line.Enabled = true;
            line.SetPoints(origin.Position, target.Position);
        }
        _edgeColl.SetWorldPoints(origin.Position, target.Position);
        _edgeColl.Enabled = true;
    }

    private void ShowFlares(bool shown)
    {
        startPointFx.SetActive(shown);
        endPointFx.SetActive(shown);
    }
}
