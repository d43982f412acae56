namespace Korvan.Engine;

/// <summary>Makes the renderers at and below its object sort as one thing; their own layers and orders count only among them.</summary>
/// <remarks>The outermost group decides. Lights, ground marks, shadows, bars, enemy shots and bubbles stay in their own layers.</remarks>
public sealed class SortingGroup : Component
{
    public SortingLayer SortingLayer { get; set; } = SortingLayer.Midground;

    public int SortingOrder { get; set; }

    /// <summary>Added to the object's height when sorting by y.</summary>
    public float SortOffset { get; set; }

    internal long Serial { get; } = Renderer.NextSerial();
}
