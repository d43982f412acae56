namespace Korvan.Game;

/// <summary>The twelve conditions that the affliction master's bonus counts.</summary>
[Flags]
public enum Afflictions
{
    None = 0,
    Pinata = 1 << 0,
    Poisoned = 1 << 1,
    Bleeding = 1 << 2,
    Branded = 1 << 3,
    Cursed = 1 << 4,
    InArc = 1 << 5,
    Burning = 1 << 6,
    Slowed = 1 << 7,
    Stunned = 1 << 8,
    Charmed = 1 << 9,
    Shocked = 1 << 10,
    Impious = 1 << 11,
}
