namespace Korvan.Game;

/// <summary>The children of a speaker's bubble canvas.</summary>
public static class BubbleLayout
{
    /// <summary>Where the canvas is on any speaker but the pilot.</summary>
    public static readonly ChildPath Canvas = new(1);

    public static readonly ChildPath NameBubble = new(0);
    public static readonly ChildPath Name = new(0, 0, 0);
    public static readonly ChildPath DialogueBubble = new(1);

    /// <summary>Carries the label, its localised text and its typewriter.</summary>
    public static readonly ChildPath Line = new(1, 0, 0);
    public static readonly ChildPath NextMarker = new(1, 2);
}
