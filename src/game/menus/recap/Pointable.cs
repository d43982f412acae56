namespace Korvan.Game;

/// <summary>Explains something for as long as it has the focus or the pointer.</summary>
public abstract class Pointable : Component, ISelectHandler, IDeselectHandler, IPointerEnterHandler, IPointerExitHandler
{
    public abstract void OnSelect();

    public abstract void OnDeselect();

    public void OnPointerEnter(Pointer pointer) => OnSelect();

    /// <summary>A finger that is lifted leaves the focus behind, and so the explanation.</summary>
    public void OnPointerExit(Pointer pointer)
    {
        if (!pointer.IsTouch)
            OnPointerLeft();
    }

    protected virtual void OnPointerLeft() => OnDeselect();

    /// <summary>What is switched off no longer hears that the focus has left it.</summary>
    protected override void OnDisabled() => OnDeselect();
}
