namespace Korvan.Game;

/// <summary>One type of barrel: its odds, its look and its explosion.</summary>
public sealed record barils(string type, int weight, RigData? skeletonPref, float damages)
{
    /// <summary>The type of a barrel that does not choose at random.</summary>
    public bool isForcedPrefab { get; init; }
    public Vector2 scale { get; init; } = Vector2.One;
    public bool canStun { get; init; }
    public float stunTime { get; init; }
    public bool canDot { get; init; }
    public float dotDamages { get; init; }
    public float dotTime { get; init; }
    public bool canFreeze { get; init; }
    public float freezeDuration { get; init; }
    public float freezeForce { get; init; }
}
