namespace Korvan.Engine;

/// <summary>A control that does something when clicked, tapped or confirmed.</summary>
public class Button : Selectable, IClickHandler, ISubmitHandler
{
    public event Action? Clicked;

    /// <summary>Acts as if clicked, provided that it is usable.</summary>
    public void Press()
    {
        if (!IsUsable)
            return;

        Flash();
        Clicked?.Invoke();
    }

    public void ClearListeners() => Clicked = null;

    public virtual void OnClick(Pointer pointer)
    {
        if (pointer.Button == MouseButton.Left)
            Press();
    }

    public virtual void OnSubmit() => Press();
}
