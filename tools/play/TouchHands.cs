namespace Korvan.Tools;

/// <summary>The bot's fingers on a touch screen. They can press only the sticks and buttons that are shown.</summary>
internal sealed class TouchHands(Host host) : Hands(host)
{
    private const int LeftThumb = 1;
    private const int RightThumb = 2;
    private const int HoldingFinger = 3;

    /// <summary>The texts on the controls that close one menu or another.</summary>
    private static readonly string[] WaysBack = ["menuNo", "menuBack", "pauseResume", "mapClose", "passiveLater"];

    private Vector2 walk;
    private Vector2 aim;

    public override void Walk(Vector2 way) => walk = way;

    public override void Aim(Vector2 point) => aim = WayTo(point);

    /// <summary>The aiming stick fires for as long as it is held.</summary>
    public override void Fire(bool firing) => aim = firing ? aim : Vector2.Zero;

    public override void Tap(string action)
    {
        if (PlaceOf(action) is { } place)
            Host.Input.TouchTap(place);
        else if (action == "UICancel")
            GoBack();
        else if (action is "Interact" or "UISubmit")
            Host.Input.TouchTap(Screen.Size / 2);
    }

    public override void Click(Entity control) => new MenuUser(Host, InputDevice.Touch).PointAt(control);

    public override void Wait(int frames)
    {
        if (PlayerInput.Exists)
        {
            Lean(PlayerInput.instance.m_MoveStick, LeftThumb, walk);
            Lean(PlayerInput.instance.m_AimStick, RightThumb, aim);
        }
        base.Wait(frames);
    }

    protected override void Set(string action, bool down)
    {
        if (!down)
            Host.Input.TouchUp(Vector2.Zero, HoldingFinger);
        else if (PlaceOf(action) is { } place)
            Host.Input.TouchDown(place, HoldingFinger);
    }

    private static Vector2? PlaceOf(string action) =>
        Scene.All<TouchButton>().Find(button => button.Action == action && button.IsUsable)?.UiRect.Bounds.Centre;

    private void GoBack()
    {
        // None is shown while a menu opens or closes.
        if (WaysBack.Select(MenuUser.FindControl).FirstOrDefault(control => control != null) is { } control)
            Click(control);
    }

    private void Lean(TouchStick stick, int thumb, Vector2 way)
    {
        var centre = stick.UiRect.Bounds.Centre;
        if (way == Vector2.Zero)
        {
            Host.Input.TouchUp(centre, thumb);
            return;
        }
        if (!stick.IsRunning)
        {
            // Another device has taken the controls off the screen, and any touch brings them back.
            Host.Input.TouchTap(centre, thumb);
            return;
        }
        if (stick.Knob.Offset == Vector2.Zero)
            Host.Input.TouchDown(centre, thumb);
        Host.Input.TouchMove(centre + way * stick.Base.Bounds.Size.X / 2, thumb);
    }
}
