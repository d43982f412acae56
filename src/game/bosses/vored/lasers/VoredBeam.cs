namespace Korvan.Game;

/// <summary>One of Vored's beams: a warning line, and then three lines and an edge that hurts, from a muzzle to the wall.</summary>
public class VoredBeam(Entity originObject, VoredLayout.BeamLayout layout)
{
    private const float Reach = 1000;

    public Entity originObject { get; } = originObject;

    private Entity Muzzle => originObject[0];
    private Entity End => originObject[layout.End];
    private Entity Edge => originObject[layout.Edge];

    public void Warn(_Sc_CharaHealthOpti owner, LayerMask walls)
    {
        Edge.Require<_Sc_AcientWeaponsCollision>().SetWeaponValues(owner);
        Show(warning: true, live: false);
        Stretch(walls);
    }

    /// <summary>Keeps it live for this frame.</summary>
    public void Track(LayerMask walls)
    {
        Stretch(walls);
        Show(warning: false, live: true);
    }

    /// <summary>Keeps the end's effect that far to the beam's right.</summary>
    public void Trail(float lag) => End[0].LocalPosition = new(0, -lag);

    public void Hide() => Show(warning: false, live: false);

    private void Show(bool warning, bool live)
    {
        foreach (var path in layout.Warnings)
            originObject[path].Active = warning;
        foreach (var path in layout.Lines)
            originObject[path].Active = live;
        Edge.Active = End[0].Active = originObject[layout.MuzzleEffect].Active = live;
    }

    private void Stretch(LayerMask walls)
    {
        var hit = Probe.Ahead(Muzzle, Reach, walls);
        if (!hit)
            return;
        End.Position = hit.Point;
        Edge.Require<EdgeCollider>().SetWorldPoints(Muzzle.Position, hit.Point);
        Draw(layout.Lines);
        Draw(layout.Warnings);
    }

    private void Draw(ChildPath[] lines)
    {
        foreach (var path in lines)
            originObject[path].Require<LineRenderer>().SetPoints(Muzzle.Position, End.Position);
    }
}
