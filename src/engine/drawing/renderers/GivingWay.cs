namespace Korvan.Engine;

/// <summary>When a piece of scenery turns sheer for a figure that it overlaps in the picture.</summary>
public enum GivingWay
{
    Never,

    /// <summary>Not at all either, for furniture that nobody can stand close behind.</summary>
    Firm,

    /// <summary>It still hides legs, and over the rest a veil of it stays in front.</summary>
    WhenInFront,

    /// <summary>Also from behind, for a flame that would seem to burn on someone's head.</summary>
    Always,

    /// <summary>It stays in front, for a wall that nobody must seem to stand on.</summary>
    Veiling,

    /// <summary>It goes behind without fading, for a thing to be picked up.</summary>
    Solid,
}
