namespace Korvan.Tools;

/// <summary>The bot's keyboard and mouse, and the base of its other devices: the only way in which it touches the game.</summary>
public class Hands(Host host)
{
    /// <summary>The pointer lies on what it aims at, but clear of the hero and off the buttons at the screen's edge.</summary>
    private const float LeastReach = 12;
    private const float MostReach = 22;
    private const float HoldSeconds = 0.35f;

    private readonly Dictionary<string, float> heldUntil = [];

    /// <summary>The eight ways that the keys can point.</summary>
    public static IReadOnlyList<Vector2> Ways { get; } =
    [.. Enumerable.Range(0, 8).Select(i => Maths.Direction(i * 45))];

    protected Host Host => host;

    public static Hands On(InputDevice device, Host host) =>
        device switch
        {
            InputDevice.Pad => new PadHands(host),
            InputDevice.Touch => new TouchHands(host),
            _ => new Hands(host),
        };

    public virtual void Walk(Vector2 way) => host.Input.SetAxes("Horizontal", "Vertical", way);

    public virtual void Aim(Vector2 point)
    {
        var player = Sc_Cerveau.instance;
        float reach = Math.Clamp(Vector2.Distance(player.Gun.Position, point), LeastReach, MostReach);
        if (player.cameraRef != null)
            host.Input.MoveMouse(player.cameraRef.WorldToScreen(player.Gun.Position + WayTo(point) * reach));
    }

    public virtual void Fire(bool firing) => Set("Attack", firing);

    public virtual void Tap(string action) => host.Input.Tap(action);

    /// <summary>Holds an action for long enough to confirm it. All such actions share one timer, so only one at a time.</summary>
    public void Hold(string action)
    {
        if (heldUntil.Count > 0)
            return;
        heldUntil[action] = Time.RealNow + HoldSeconds;
        Set(action, down: true);
    }

    public virtual void Click(Entity control) => new MenuUser(host, InputDevice.Mouse).PointAt(control);

    public void Rest()
    {
        Walk(Vector2.Zero);
        Fire(false);
    }

    /// <summary>Lets some frames pass, and lets go of what has been held long enough.</summary>
    public virtual void Wait(int frames)
    {
        host.Frames(frames);
        foreach (var (action, until) in heldUntil)
            if (Time.RealNow > until && heldUntil.Remove(action))
                Set(action, down: false);
    }

    protected static Vector2 WayTo(Vector2 point) => (point - Sc_Cerveau.instance.Gun.Position).Normalized();

    protected virtual void Set(string action, bool down)
    {
        if (down)
            host.Input.Press(action);
        else
            host.Input.Release(action);
    }
}
