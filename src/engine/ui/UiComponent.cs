namespace Korvan.Engine;

/// <summary>A component that works within its object's rectangle.</summary>
public abstract class UiComponent : Component
{
    /// <summary>The object's rectangle, added if it has none.</summary>
    public UiRect UiRect => field ??= Entity.UiRect;
}
