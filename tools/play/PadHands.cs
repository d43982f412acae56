namespace Korvan.Tools;

/// <summary>The bot's hands on a game pad.</summary>
internal sealed class PadHands : Hands
{
    public PadHands(Host host)
        : base(host) => host.Input.Device = InputDevice.Pad;

    public override void Aim(Vector2 point) => Host.Input.SetAxes("AimH", "AimV", WayTo(point));

    public override void Click(Entity control)
    {
        var user = new MenuUser(Host, InputDevice.Pad);

        // A touch takes the focus away, and the first push of the stick brings it back.
        if (Input.LastDevice == InputDevice.Touch)
            user.Move(UiEvents.Horizontal, 1);

        // A menu may move on meanwhile, but whatever can be used must be within reach.
        if (IsUsable(control) && (user.TryReach(control) || IsUsable(control)))
            user.Use(control);
    }

    private static bool IsUsable(Entity control) => control != null && control.Get<Selectable>() is { IsUsable: true };
}
