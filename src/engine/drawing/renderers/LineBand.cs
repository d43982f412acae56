namespace Korvan.Engine;

/// <summary>One stripe of a <see cref="LineLook"/>.</summary>
/// <param name="Sprite">The picture, whose x runs along the line.</param>
/// <param name="Paint">Its colour and blend.</param>
/// <param name="Width">Relative to the line's width.</param>
/// <param name="Repeat">The length in world units of one copy of the picture; 0 stretches it over each segment.</param>
/// <param name="Scroll">How fast repeated copies travel along the line, in world units a second.</param>
/// <param name="End">A picture, half as long as the band is wide, that rounds off ends and bends.</param>
public readonly record struct LineBand(
    Sprite Sprite,
    Paint Paint,
    float Width = 1,
    float Repeat = 0,
    float Scroll = 0,
    Sprite? End = null
);
