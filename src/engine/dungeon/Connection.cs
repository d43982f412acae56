namespace Korvan.Engine;

/// <summary>The passage between two tiles; <c>From</c> is the one nearer the start.</summary>
public sealed record Connection(PlacedTile From, Doorway Exit, PlacedTile To, Doorway Entry)
{
    /// <summary>The way from <c>From</c> to <c>To</c>.</summary>
    public Side Direction => Exit.Side;

    /// <summary>The middle of the passage, where its door object stands.</summary>
    public Vector2 Centre => (From.Position + Exit.Threshold + To.Position + Entry.Threshold) / 2;

    /// <summary>From one room's floor to the other's.</summary>
    public float Length => Vector2.Distance(From.Position + Exit.Threshold, To.Position + Entry.Threshold);

    /// <summary>The passage's extent along x and y.</summary>
    public Vector2 Size => Direction.IsNorthOrSouth() ? new(Doorway.Width, Length) : new(Length, Doorway.Width);
}
