namespace Korvan.Tools;

/// <summary>The bot's hands on a game pad.</summary>
internal sealed class PadHands : Hands
{
    public PadHands(Host host)
        : base(host) => host.Input.Device = InputDevice.Pad;

    public override void Aim(Vector2 point) => Host.Input.SetAxes("AimH", "AimV", WayTo(point));

    public override void Click(Entity control)
    {
        if (control.Get<Selectable>() is { IsUsable: true })
            new MenuUser(Host, InputDevice.Pad).Use(control);
    }
}
