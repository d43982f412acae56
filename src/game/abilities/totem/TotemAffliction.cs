namespace Korvan.Game;

/// <summary>What a totem can release, in the order of its table and of its effects' versions.</summary>
public enum TotemAffliction
{
    Explo,
    Stun,
    Dot,
    Bleed,
    Elec,
    Gel,
    Charm,
}
