namespace Korvan.Game;

/// <summary>A curve read along game time, from 0 to a length, at a rate.</summary>
public sealed class CurvePlayback(Curve curve, float length = 1, float speed = 1)
{
    public float Speed { get; set; } = speed;

    public float Elapsed { get; private set; }

    /// <summary>The curve's value at the last advance.</summary>
    public float Value { get; private set; }

    /// <summary>Moves on by one frame. Past the end it rewinds instead, and answers false.</summary>
    public bool Advance()
    {
        if (Elapsed >= length)
        {
            Rewind();
            return false;
        }
        Elapsed += Speed * Time.Delta;
        Value = curve.Evaluate(Elapsed);
        return true;
    }

    public void Rewind() => Elapsed = 0;
}
