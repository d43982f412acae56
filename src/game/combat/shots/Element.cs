namespace Korvan.Game;

/// <summary>Which of its three looks a laser or a blade wears.</summary>
public enum Element
{
    Plain,
    Poison,
    Shock,
}
