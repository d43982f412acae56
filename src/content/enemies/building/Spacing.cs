namespace Korvan.Content;

/// <summary>
/// Eases an enemy away from its neighbours and from furniture until their figures, far larger than their solid circles,
/// stand apart.
/// </summary>
public sealed class Spacing(Body body, PathAgent agent) : Component
{
    private const float Pace = 20;

    /// <summary>The share of their room that two figures lack when they part at full pace.</summary>
    private const float Crowded = 1 / 3f;

    /// <summary>Whoever moves faster than this by its body is in the middle of a charge or a leap.</summary>
    private const float LeapSpeed = 25;

    /// <summary>The most of its speed that a neighbour in the way costs a walker.</summary>
    private const float NeighbourHindrance = 0.5f;

    private const float Range = 28;

    /// <summary>Nobody is pushed at a player who is nearer than this.</summary>
    private const float PlayerSpace = 16;

    /// <summary>How much of the width and the height of both figures their middles keep between them.</summary>
    private const float Share = 0.62f;

    /// <summary>The same for an enemy and a hero, whose edges may overlap, or the enemy would lose its reach.</summary>
    private const float HeroShare = 0.45f;

    /// <summary>The same for an enemy and a piece of furniture, which just touch.</summary>
    private const float FurnitureShare = 0.5f;

    /// <summary>How fast somebody steps aside for a hero, as a share of the pace.</summary>
    private const float Courtesy = 0.6f;

    /// <summary>How far a boss who steps aside stays from the fence of its pen.</summary>
    private const float FenceSpace = 3;

    private static readonly LayerMask Fences = LayerMask.Of(Layers.BossPen);
    private static readonly LayerMask Footings = LayerMask.Of(Layers.EnnemyWallBlocker, Layers.Flyer);

    private readonly List<Collider> near = [];
    private _Sc_CharaHealthOpti health = null!;

    /// <summary>Gives the body that is on show, if any is.</summary>
    public required Func<Rig?> Figure { get; set; }

    /// <summary>
    /// A boss leaves it to the others to keep off. Like anybody who waits between attacks, it steps off a hero who stands
    /// in its picture, or the two would read as one figure.
    /// </summary>
    public bool IsBoss { get; set; }

    /// <summary>A turned enemy fights by touch too, so it mingles with the others.</summary>
    private bool Mingles => health.IsCharmed;

    protected override void OnCreated() => health = body.Require<_Sc_CharaHealthOpti>();

    protected override void OnStep()
    {
        if (agent.MaxSpeed == 0 || body.Velocity.Length() > LeapSpeed || Figure() is not { } figure)
            return;
        var push = IsBoss ? OffHero(figure, Share) : OffOthers(figure);
        if (!IsBoss && agent.Velocity == Vector2.Zero)
            push += OffHero(figure, HeroShare);
        push = Aside(Pace * push.ClampLength(1));
        if (!IsBoss)
            push += OffFurniture(figure);
        if (push != Vector2.Zero)
            body.AddForce(OffPlayer(push) * body.Mass * body.Damping);
    }

    private Vector2 OffOthers(Rig figure)
    {
        var push = Vector2.Zero;
        if (Mingles)
            return push;
        var own = figure.Renderer.Silhouette;
        Physics.OverlapCircle(Position, Range, near, Footings);
        foreach (var collider in near)
            if (
                collider.Entity.Get<Spacing>() is { Mingles: false } other
                && other != this
                && other.Figure() is { } neighbour
            )
                push += Away(own, neighbour.Renderer.Silhouette, Share);
        return push;
    }

    /// <summary>Never stops a walker, who may have to squeeze through between two pieces.</summary>
    private Vector2 OffFurniture(Rig figure)
    {
        var own = figure.Renderer.Silhouette;
        Physics.OverlapCircle(own.Centre, own.Size.Length() / 2, near, Masks.Furniture);
        var push = Vector2.Zero;
        foreach (var collider in near)
            push += Away(own, collider.Bounds, FurnitureShare);
        float most = agent.Velocity == Vector2.Zero ? Courtesy * Pace : WallShy.Hindrance * agent.Headway;
        return (Pace * push).ClampLength(most);
    }

    private Vector2 OffHero(Rig figure, float share)
    {
        if (figure.Track.Clip?.Move is not (Move.Idle or Move.Hover or Move.Recover))
            return Vector2.Zero;
        var push = Courtesy * Away(figure.Renderer.Silhouette, Sight.Hero, share);
        return Physics.Line(Position, Position + FenceSpace * push.Normalized(), Fences) ? Vector2.Zero : push;
    }

    /// <summary>Weaker the further they are apart, so that they come to rest.</summary>
    private static Vector2 Away(Rect own, Rect others, float share)
    {
        var apart = (own.Centre - others.Centre) / (share * (own.Size + others.Size));
        float distance = apart.Length();
        return distance is 0 or >= 1 ? Vector2.Zero : apart / distance * MathF.Min((1 - distance) / Crowded, 1);
    }

    /// <summary>Turns a push that would hold a walker up to the side, so that it goes round whoever is in its way.</summary>
    private Vector2 Aside(Vector2 push)
    {
        var ahead = agent.Velocity.Normalized();
        float most = -NeighbourHindrance * agent.Velocity.Length();
        if (Vector2.Dot(push, ahead) >= most)
            return push;
        var side = ahead.Perpendicular() * (Vector2.Dot(push, ahead.Perpendicular()) < 0 ? -1 : 1);
        return most * ahead + side * MathF.Sqrt(push.LengthSquared() - most * most);
    }

    private Vector2 OffPlayer(Vector2 push)
    {
        var way = Sc_Cerveau.instance.Position - Position;
        float along = Vector2.Dot(push, way.Normalized());
        return along > 0 && way.Length() < PlayerSpace ? push - along * way.Normalized() : push;
    }
}
