namespace Korvan.Game;

/// <summary>Plays a button's focus and press on the animator of the entry that holds it.</summary>
public sealed class _pauseButtonAnimation : Component
{
    private const string Select = "Select";
    private const string Pressed = "Pressed";
    private const float PressSeconds = 0.25f;
    private const float LongPressSeconds = 0.75f;

    /// <summary>The button leads to another page, so its press lasts longer.</summary>
    public bool changingMenu;

    private bool inPressed;

    private Animator? myAnimator => Entity.Parent?.Get<Animator>();

    public void setButtonSelect() => ShowFocus(true);

    public void setButtonUnSelect() => ShowFocus(false);

    public void setButtonPressed()
    {
        if (inPressed)
            return;
        inPressed = true;
        myAnimator?.SetBool(Pressed, true);
        stopPressedCorou();
    }

    public void stopPressed()
    {
        myAnimator?.SetBool(Pressed, false);
        inPressed = false;
        checkEndPress();
    }

    /// <summary>Forgets any focus or press left from the last time the menu was open.</summary>
    public void Rest()
    {
        inPressed = false;
        myAnimator?.SetBool(Pressed, false);
        ShowFocus(false);
    }

    private void stopPressedCorou() => RunAfter(Wait.Real(changingMenu ? LongPressSeconds : PressSeconds), stopPressed);

    private void checkEndPress()
    {
        Log.Info("CheckEndPress");
        if (Get<Selectable>()?.State is (ControlState.Normal or ControlState.Highlighted) and var state)
            ShowFocus(state == ControlState.Highlighted);
    }

    private void ShowFocus(bool focused)
    {
        if (!inPressed)
            myAnimator?.SetBool(Select, focused);
    }
}
