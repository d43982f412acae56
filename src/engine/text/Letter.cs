namespace Korvan.Engine;

/// <summary>One character or inline picture of a text, with what the mark-up says of it.</summary>
/// <param name="Color">Null where the label's own colour holds.</param>
/// <param name="Icon">The picture shown in place of a character.</param>
internal record struct Letter(char Character, FontWeight Weight, bool Slanted, float Scale, Color? Color, Sprite? Icon)
{
    /// <summary>The room it takes, in ems of the label.</summary>
    public float Advance { get; set; }
}
