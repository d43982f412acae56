namespace Korvan.Game;

/// <summary>An arc between two minions: a warning line, and then a beam that stays where it was laid.</summary>
public sealed class _Sc_EnemyArcLink : Component
{
    private const float WarningSeconds = 0.5f;

    public LineRenderer sign = null!;
    public LineRenderer borderNormal = null!;
    public LineRenderer blackCoreNormal = null!;
    public LineRenderer lightningNormal = null!;
    public EdgeCollider edgeColl = null!;

    public void manualStart(Entity origin, Entity target)
    {
        // The pool hands out arcs that are still in use.
        DesactivateArc();
        Entity.Active = true;
        sign.SetPoints(origin.Position, target.Position);
        sign.Enabled = true;
        RunAfter(WarningSeconds, () => Ignite(origin.Position, target.Position));
    }

    /// <summary>Puts out the beam, or the warning before it. The object stays active.</summary>
    public void DesactivateArc()
    {
        StopAll();
        sign.Enabled = false;
        SetLive(false);
    }

    private void Ignite(Vector2 from, Vector2 to)
    {
        sign.Enabled = false;
        foreach (var line in (ReadOnlySpan<LineRenderer>)[borderNormal, blackCoreNormal, lightningNormal])
            line.SetPoints(from, to);
        edgeColl.SetWorldPoints(from, to);
        SetLive(true);
    }

    private void SetLive(bool live) =>
        borderNormal.Enabled = blackCoreNormal.Enabled = lightningNormal.Enabled = edgeColl.Enabled = live;
}
