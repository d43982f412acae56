namespace Korvan.Game;

/// <summary>Explains something for as long as it has the focus or the pointer.</summary>
public abstract class Pointable : Component, ISelectHandler, IDeselectHandler, IPointerEnterHandler, IPointerExitHandler
{
    public abstract void OnSelect();

    public abstract void OnDeselect();

    public void OnPointerEnter(Pointer pointer) => OnSelect();

    public virtual void OnPointerExit(Pointer pointer) => OnDeselect();
}
