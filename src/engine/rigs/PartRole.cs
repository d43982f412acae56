namespace Korvan.Engine;

/// <summary>What a rig's part is, which decides how it moves.</summary>
public enum PartRole
{
    /// <summary>Rides on its parent.</summary>
    Rigid,
    Body,
    Chest,
    Head,
    Jaw,
    Eye,
    Leg,
    Arm,
    Hand,
    Weapon,
    Blade,
    Cloth,
    Crest,
    Wing,
    Spinner,
    Wheel,
    Float,
    Flame,
    Lid,
    Door,

    /// <summary>Stays on the ground, whatever the rest does.</summary>
    Still,
}
