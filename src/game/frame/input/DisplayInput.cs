/*
 * Turns the last device used into one controller kind, and pushes each change of kind to whatever
 * depends on it. Prompts register themselves here and are redrawn from the list, then the focus
 * and on-screen controls are adjusted, and listeners of OnControllerChanged hear of it last. Menus
 * should set their focus through SetSelectedGameObject, because the control remembered there is
 * what gets highlighted when the player leaves touch.
 */
namespace Korvan.Game;

/// <summary>Follows the device in use, and keeps the prompts' glyphs, the menu focus and the touch controls in step with it.</summary>
public sealed class DisplayInput : Singleton<DisplayInput>
{
    private static readonly string[] PlayStationMarks =
    [
        "DUALSHOCK",
        "DUALSENSE",
        "TOUCHPAD",
        "DS2",
        "DS3",
        "DS4",
        "DS5",
    ];

    // Fingerprint sensors and keyboards that report themselves as pads.
    private static readonly string[] FalsePadMarks = ["uinput-fpc", "uinput-fortsense", "keyboard"];

    public InputMapping m_Mapping = null!;

    private readonly List<_Sc_InputIndication> m_Indicators = [];
    private Entity? m_LastSelectedObject;

    public static event Action<ContolsType>? OnControllerChanged;

    public ContolsType CurrentController { get; private set; } = ContolsType.Keyboard;

    public bool IsJoystick => CurrentController is ContolsType.JoystickPS or ContolsType.JoystickXBOX;

    public bool IsTouch => CurrentController == ContolsType.Touch;

    /// <summary>Whether a pad is connected, in use or not.</summary>
    public bool UseJoystick => Input.Pads.Any(IsRealPad);

    public void Add(_Sc_InputIndication prompt)
    {
        m_Indicators.Add(prompt);
        // Draws the prompt at once, since the next redraw comes only with a change of device.
        Refresh(prompt);
    }

    public void Remove(_Sc_InputIndication prompt) => m_Indicators.Remove(prompt);

    public Sprite? GetSpriteForAction(ActionType action) =>
        IsTouch ? null : m_Mapping.GetSprite(action, CurrentController);

    /// <summary>Moves the menu focus. On touch it is only remembered, since nothing is highlighted there.</summary>
    public void SetSelectedGameObject(Entity? control)
    {
        m_LastSelectedObject = control;
        UiEvents.Select(IsTouch ? null : control);
    }

    protected override void OnInstanceCreated()
    {
        CurrentController = DeviceInUse();
        Input.PadConnected += InitJoystick;
        Input.DeviceChanged += FollowDevice;
    }

    protected override void OnInstanceDestroyed()
    {
        Input.PadConnected -= InitJoystick;
        Input.DeviceChanged -= FollowDevice;
    }

    private static bool IsRealPad(Pad pad) => !NameHasAny(pad, FalsePadMarks);

    /// <summary>
    /// The name is checked too, for PlayStation pads that are reported as another kind. Any pad
    /// left over counts as an Xbox one.
    /// </summary>
    private static ContolsType KindOf(Pad pad) =>
        pad.Kind == PadKind.PlayStation || NameHasAny(pad, PlayStationMarks)
            ? ContolsType.JoystickPS
            : ContolsType.JoystickXBOX;

    private static bool NameHasAny(Pad pad, string[] marks)
    {
        foreach (var mark in marks)
            if (pad.Name.Contains(mark, StringComparison.OrdinalIgnoreCase))
                return true;
        return false;
    }

    private static void InitJoystick(Pad pad) =>
        Log.Info($"**** Connected gamepad **** {pad.Name.ToUpperInvariant()} Type is: {KindOf(pad)}");

    /// <summary>
    /// A pad on the false list falls through to the keyboard, as does a missing one.
    /// </summary>
    private static ContolsType DeviceInUse() =>
        Input.LastDevice switch
        {
            InputDevice.Touch => ContolsType.Touch,
            InputDevice.Pad when Input.LastPad is { } pad && IsRealPad(pad) => KindOf(pad),
            _ => ContolsType.Keyboard,
        };

    private void FollowDevice()
    {
        var device = DeviceInUse();
        // Swapping one pad for another of the same kind ends here, as the glyphs stay the same.
        if (device == CurrentController)
            return;
        // Must come before the calls below, which read the new kind through IsTouch and
        // GetSpriteForAction.
        CurrentController = device;
        m_Indicators.ForEach(Refresh);
        UpdateUI(shown: !IsTouch);
        OnControllerChanged?.Invoke(device);
    }

    private void Refresh(_Sc_InputIndication prompt)
    {
        // Touch has no glyphs, so the old sprite stays on the hidden prompt.
        if (!IsTouch)
            prompt.inputImage.Sprite = GetSpriteForAction(prompt.actionId);
        prompt.Show(!IsTouch);
    }

    private void UpdateUI(bool shown)
    {
        // An open map keeps its focus untouched. Otherwise touch clears the selection, and leaving
        // touch, with nothing selected, restores the remembered control.
        var mapIsOpen = FullMapMenu.Exists && FullMapMenu.instance.Enabled;
        // Between keyboard and pad the focus stays where the player has moved it.
        if (!mapIsOpen && (!shown || UiEvents.Selected == null))
            UiEvents.Select(shown && m_LastSelectedObject != null ? m_LastSelectedObject : null);
        if (_Sc_DisplayInputs.Exists)
            _Sc_DisplayInputs.instance.Show(shown);
        // Leaving touch passes true in any state of the game, but switching to touch passes false
        // only while the game is not paused and the pilot is alive.
        if (PlayerInput.Exists && (shown || !(PlayerInput.GameIsPaused || Sc_Cerveau.PilotIsDead)))
            PlayerInput.instance.HideGamepad(shown);
    }
}
