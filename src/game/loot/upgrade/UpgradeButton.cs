namespace Korvan.Game;

/// <summary>A button of the upgrade menu, which shows its state on its parent's animator.</summary>
public abstract class UpgradeButton : Component, ISelectHandler, IDeselectHandler
{
    private static readonly string[] States = ["Idle", "Highlight", "Clicked"];
    private static readonly Wait ClickTime = Wait.Real(0.25f);

    private bool pressed;

    protected bool buttonSelected { get; private set; }

    protected override void OnDeactivated()
    {
        pressed = buttonSelected = false;
        ShowState();
    }

    public void OnSelect()
    {
        buttonSelected = true;
        ShowState();
    }

    public void OnDeselect()
    {
        buttonSelected = false;
        ShowState();
    }

    /// <summary>Shows a click, unless one is still showing.</summary>
    protected void ShowClick(Action? then = null)
    {
        if (pressed)
            return;
        pressed = true;
        ShowState();
        RunAfter(
            ClickTime,
            () =>
            {
                pressed = false;
                ShowState();
                then?.Invoke();
            }
        );
    }

    private void ShowState() =>
        Entity
            .Parent?.Get<Animator>()
            ?.SetOnly(
                pressed ? "Clicked"
                    : buttonSelected ? "Highlight"
                    : "Idle",
                States
            );
}
