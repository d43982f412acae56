namespace Korvan.Game;

/// <summary>A room's button on the full map. Choosing it takes the player there.</summary>
public sealed class OnSelectMap
    : Component,
        ISelectHandler,
        IDeselectHandler,
        ISubmitHandler,
        IClickHandler,
        IPointerEnterHandler,
        IPointerExitHandler
{
    private static readonly Wait TeleportDelay = Wait.Real(0.22f);

    public _Sc_ButtonPrefAnimState? _buttonAnimate;
    public bool isS301Discovered;

    private bool canBepressed;

    public Entity PlayerGo { get; set; } = null!;

    public Vector2 Pos { get; set; }

    public void setButtonMap() => Require<Image>().Enabled = !isS301Discovered;

    public void setToidle() => _buttonAnimate?.SetSate(_Sc_ButtonPrefAnimState.Normal);

    public void OnSelect()
    {
        Highlight(true);
        // Under the mouse the map must hold still, or the room would slide away from the pointer.
        if (DisplayInput.instance.IsJoystick || Input.LastDevice == InputDevice.Keyboard)
            FullMapCameraPos.instance.moveToNewdestination(Pos);
    }

    public void OnDeselect() => Highlight(false);

    public void OnPointerEnter(Pointer pointer) => Highlight(true);

    public void OnPointerExit(Pointer pointer) => Highlight(UiEvents.Selected == Entity);

    public void OnSubmit()
    {
        if (!canBepressed || !Pause.instance.canCloseMap)
            return;
        _buttonAnimate?.SetSate(_Sc_ButtonPrefAnimState.Pressed);
        RunAfter(TeleportDelay, delayTeleport);
    }

    public void OnClick(Pointer pointer)
    {
        if (!canBepressed)
            return;
        Log.Info("mapMenu_ canbePressed");
        OnSubmit();
    }

    private void Highlight(bool on)
    {
        canBepressed = on;
        _buttonAnimate?.SetSate(on ? _Sc_ButtonPrefAnimState.Highlighted : _Sc_ButtonPrefAnimState.Unselected);
    }

    private void delayTeleport()
    {
        // A map that is opened on a threshold can find a fight begun, which could never be finished from outside.
        if (Pause.instance.inCombat)
            SystemMessage.instance.DisplayMessage(SystemMessage.Combat);
        else
            Physics.Teleport(PlayerGo, Pos);
        Prompts.Hide();
        Pause.instance.ResumeGame();
    }
}
