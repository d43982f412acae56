namespace Korvan.Engine;

public partial class Selectable
{
    /// <summary>How much worse a gap to the side counts than the same distance straight ahead.</summary>
    private const float SidewaysPenalty = 4;

    /// <summary>The share of a control's own extent by which a neighbour's centre must lie ahead.</summary>
    private const float LeastLead = 0.45f;

    public Navigation Navigation { get; set; }

    public Selectable? Left { get; set; }
    public Selectable? Right { get; set; }
    public Selectable? Up { get; set; }
    public Selectable? Down { get; set; }

    /// <summary>Whether navigation may land here: usable, and hidden by no group or canvas.</summary>
    public bool IsReachable =>
        IsRunning
        && Interactable
        && Navigation != Navigation.None
        && Surroundings.Of(Entity) is { Locked: false, Hidden: false };

    public virtual void OnMove(MoveDirection direction) => FindNeighbour(direction)?.Select();

    /// <summary>Passes on the focus that it was left with when it was hidden.</summary>
    internal void LeadOn(MoveDirection direction) => Nearest(direction.Heading())?.Select();

    /// <summary>Where a move leads. Called exactly once for each move and for nothing else, so an override may act on it.</summary>
    protected virtual Selectable? FindNeighbour(MoveDirection direction)
    {
        var named = direction switch
        {
            MoveDirection.Left => Left,
            MoveDirection.Right => Right,
            MoveDirection.Up => Up,
            _ => Down,
        };
        if (Navigation == Navigation.None)
            return null;
        if (named != null && named.IsReachable)
            return named;
        return Navigation == Navigation.Automatic ? Nearest(direction.Heading()) : null;
    }

    private Selectable? Nearest(Vector2 heading)
    {
        var along = Vector2.Abs(heading);
        var across = Vector2.One - along;
        var own = UiRect.Bounds;
        var onScreen = Surroundings.Of(Entity).OnScreen;
        Selectable? nearest = null;
        var least = float.MaxValue;
        foreach (var other in UiSystem.Current.Controls)
        {
            if (
                ReferenceEquals(other, this)
                || !other.IsReachable
                || Surroundings.Of(other.Entity).OnScreen != onScreen
            )
                continue;

            var theirs = other.UiRect.Bounds;
            var step = theirs.Centre - own.Centre;
            if (Vector2.Dot(step, heading) <= Vector2.Dot(own.Size, along) * LeastLead)
                continue;

            var gap = Vector2.Max(Vector2.Zero, Vector2.Abs(step) - (own.Size + theirs.Size) / 2);
            var cost = Vector2.Dot(gap, along + across * SidewaysPenalty) + step.Length() / SidewaysPenalty;
            if (cost < least)
                (nearest, least) = (other, cost);
        }
        return nearest;
    }
}
