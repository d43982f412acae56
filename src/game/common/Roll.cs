namespace Korvan.Game;

/// <summary>A percent roll over whole numbers. Features differ in range and comparison, and are tuned to their own.</summary>
public readonly struct Roll
{
    public static readonly Roll From0To99 = new(0, 99);
    public static readonly Roll From0To100 = new(0, 100);
    public static readonly Roll From1To99 = new(1, 99);
    public static readonly Roll From1To100 = new(1, 100);

    private readonly int lowest;
    private readonly int highest;

    private Roll(int lowest, int highest) => (this.lowest, this.highest) = (lowest, highest);

    /// <summary>The rolled number, both ends of the range included.</summary>
    public int Draw() => Rng.Rules.Range(lowest, highest + 1);

    /// <summary>Whether the chance is at least the roll; a chance of 0 can pass when the range starts at 0.</summary>
    public bool AtMost(float chance) => Draw() <= chance;

    /// <summary>Whether the chance is greater than the roll.</summary>
    public bool Below(float chance) => Draw() < chance;

    /// <summary>As <see cref="AtMost"/>, but a chance of 0 fails without a draw.</summary>
    public bool AtMostIfAny(float chance) => chance > 0 && AtMost(chance);
}
