namespace Korvan.Engine;

/// <summary>Hears the mouse wheel over its object.</summary>
public interface IScrollHandler
{
    /// <summary>Notches are positive away from the player.</summary>
    void OnScroll(float notches);
}
