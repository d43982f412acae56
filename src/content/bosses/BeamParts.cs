namespace Korvan.Content;

/// <summary>The lines and the hit shapes of the bosses' beams and blades.</summary>
public static class BeamParts
{
    /// <summary>The glow, the body and the core of a beam, hidden. They pass behind the actors.</summary>
    public static LineRenderer[] Lines(float width) =>
        [
            Line(new(LineLook.Glow(FxColor.Hostile.Faded(0.5f), 1)), 2 * width),
            Line(BeamLooks.HostileChain, width),
            Line(LineLook.Solid(Color.White), 0.2f * width),
        ];

    /// <summary>Adds the <see cref="Lines"/> of a beam as three children.</summary>
    public static (LineRenderer Glow, LineRenderer Body, LineRenderer Core) AddBeamLines(
        this Entity holder,
        float width
    )
    {
        var lines = Array.ConvertAll(Lines(width), line => holder.AddChild("Line").Add(line));
        return (lines[0], lines[1], lines[2]);
    }

    /// <summary>Makes an object the hit line of a beam, switched off.</summary>
    public static EdgeCollider AsBeamEdge(this Entity holder)
    {
        holder.Layer = Layers.EnemyAttack;
        return holder.Add(
            new EdgeCollider
            {
                IsTrigger = true,
                Radius = 0.4f,
                Enabled = false,
            }
        );
    }

    /// <summary>Makes an object the part of a weapon or a beam that hurts for as long as it is active.</summary>
    public static _Sc_AcientWeaponsCollision AsEdge(this Entity edge, Collider shape)
    {
        (edge.Layer, shape.IsTrigger) = (Layers.EnemyAttack, true);
        edge.Add(shape);
        return edge.Add<_Sc_AcientWeaponsCollision>();
    }

    private static LineRenderer Line(LineLook look, float width) =>
        new()
        {
            Look = look,
            Width = width,
            SortingLayer = SortingLayer.Background,
            SortingOrder = BeamLooks.HostileOrder,
            Enabled = false,
        };
}
