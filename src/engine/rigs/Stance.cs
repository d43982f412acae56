using System.Runtime.InteropServices;

namespace Korvan.Engine;

/// <summary>
/// A moment of a move, told without naming any part; all zero is the drawn pose. Distances are fractions of the
/// figure's size, angles are degrees, and the rest runs from about -1 to 1.
/// </summary>
internal record struct Stance(
    float Lift = 0,
    float Push = 0,
    float Lean = 0,
    float Stretch = 0,
    float Grow = 0,
    float Bob = 0,
    float Roll = 0,
    float Nod = 0,
    float Stride = 0,
    float Step = 0,
    float Raise = 0,
    float Strike = 0,
    float Kick = 0,
    float Mouth = 0,
    float Flare = 0,
    float Wind = 0,
    float Open = 0,
    float Turn = 0
)
{
    public static Stance Lerp(Stance from, Stance to, float t)
    {
        var values = MemoryMarshal.Cast<Stance, float>(new Span<Stance>(ref from));
        var targets = MemoryMarshal.Cast<Stance, float>(new Span<Stance>(ref to));
        for (var i = 0; i < values.Length; i++)
            values[i] = float.Lerp(values[i], targets[i], t);
        return from;
    }

    public static Stance operator *(Stance stance, float amount) => Lerp(default, stance, amount);
}
