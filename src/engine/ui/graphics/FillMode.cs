namespace Korvan.Engine;

/// <summary>Where the shown part of a partly filled image starts.</summary>
public enum FillMode
{
    FromLeft,
    FromRight,
    FromBottom,
    FromTop,

    /// <summary>Like a clock's hand, from <see cref="Image.FillStart"/>.</summary>
    Clockwise,
    CounterClockwise,
}
