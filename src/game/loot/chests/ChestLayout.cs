namespace Korvan.Game;

/// <summary>The children of a chest's root.</summary>
public static class ChestLayout
{
    /// <summary>Carries the chest and its trigger. Loot appears at its first child.</summary>
    public static readonly ChildPath Logic = new(1);
    public static readonly ChildPath SpawnPoint = new(1, 0);
    public static readonly ChildPath TimeText = new(1, 5);
    public static readonly ChildPath Visual = new(2);

    /// <summary>What is shown only while the chest is shut.</summary>
    public static readonly ChildPath Closed = new(4);
    public static readonly ChildPath Lock = new(7);
    public static readonly ChildPath Countdown = new(8);
    public static readonly ChildPath CountdownText = new(8, 0);
}
