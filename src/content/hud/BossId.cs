namespace Korvan.Content;

/// <summary>The bosses, in the order of the boss bar's table.</summary>
public enum BossId
{
    Vizav,
    Vored,
    Dedavu,
    Virivavo,
    Akrux,
    Zibal,
    Azimech,
    Intios,
}
