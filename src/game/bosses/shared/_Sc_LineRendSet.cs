namespace Korvan.Game;

/// <summary>A boss's warning line, from an origin to the wall ahead of it.</summary>
public sealed class _Sc_LineRendSet : Component
{
    private const float Reach = 500;

    public LayerMask laserlayerMask = LayerMask.None;
    public Entity origin = null!;

    /// <summary>Is moved to the wall.</summary>
    public Entity target = null!;
    public LineRenderer line = null!;
    public LineLook redMat = LineLook.Plain;
    public LineLook yellowmat = LineLook.Plain;

    private bool canRun;

    public void manualStart(bool active) => canRun = line.Enabled = active;

    public void setSignColo(bool goRed) => line.Look = goRed ? redMat : yellowmat;

    protected override void OnFrame()
    {
        if (!canRun)
            return;
        var wall = Probe.Ahead(origin, Reach, laserlayerMask);
        if (wall)
            target.Position = wall.Point;
        line.Enabled = true;
        line.SetPoints(origin.Position, target.Position);
    }
}
