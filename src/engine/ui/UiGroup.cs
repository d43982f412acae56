namespace Korvan.Engine;

/// <summary>Fades or locks its object and everything below it. Nested groups multiply.</summary>
public sealed class UiGroup : Component
{
    /// <summary>At 0 the controls below are out of navigation and take no pointer.</summary>
    public float Alpha
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    } = 1;

    public bool Interactable { get; set; } = true;

    /// <summary>When false, the pointer passes through to what lies behind.</summary>
    public bool BlocksPointer { get; set; } = true;

    internal bool LetsPointerThrough => !BlocksPointer || Alpha <= 0;

    /// <summary>Shows and unlocks, or hides and locks.</summary>
    public void Show(bool shown)
    {
        Alpha = shown ? 1 : 0;
        Interactable = BlocksPointer = shown;
    }
}
