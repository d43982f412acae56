namespace Korvan.Engine;

/// <summary>The motion recipes, which work on any rig and stretch to any duration.</summary>
public enum Move
{
    /// <summary>The drawn pose; only flames, gears and cloth stir.</summary>
    Still,
    Idle,
    Walk,
    Hover,

    /// <summary>Pulls back, flares, and holds.</summary>
    WindUp,

    /// <summary>Snaps forward and settles.</summary>
    Attack,

    /// <summary>A gun's kick.</summary>
    Shoot,

    /// <summary>Arms up and trembling, for as long as a spell or beam lasts.</summary>
    Cast,

    /// <summary>Rears up and crashes down at six tenths of the clip.</summary>
    Slam,
    Jump,
    Recover,
    Stun,
    Sleep,
    Hit,
    Spawn,
    Vanish,
    Dash,

    /// <summary>Swells, then the parts fly off, bounce and shrink to nothing.</summary>
    Death,

    /// <summary>Sinks down with its head hanging and its eyes out, and stays so.</summary>
    Collapse,
    Open,
    Opened,
    Close,

    /// <summary>One happy bounce: a machine at work, a greeting, a pick-up.</summary>
    Bounce,
    Talk,
    Shake,

    /// <summary>Head thrown back and limbs flailing: a giant's last seconds.</summary>
    Agony,
    Spin,
    Hidden,
}
