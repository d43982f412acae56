namespace Korvan.Engine;

/// <summary>How a rig carries itself.</summary>
public enum Motion
{
    /// <summary>Walking with legs (heavily, for a giant), hovering with a head or body but no legs or base, and otherwise grounded.</summary>
    Auto,
    Walking,

    /// <summary>Slow, short steps and a rolling chest.</summary>
    Heavy,
    Hovering,

    /// <summary>A prop, gun or turret: it neither breathes nor leans.</summary>
    Grounded,
}
