namespace Korvan.Tools;

/// <summary>The bot's keyboard and mouse: the only way in which it touches the game.</summary>
public sealed class Hands(Host host)
{
    /// <summary>The pointer stays this near the gun, and so off the buttons at the screen's edge.</summary>
    private const float PointerReach = 10;
    private const float HoldSeconds = 0.35f;

    private readonly Dictionary<string, float> heldUntil = [];

    /// <summary>The eight ways that the keys can point.</summary>
    public static IReadOnlyList<Vector2> Ways { get; } =
    [.. Enumerable.Range(0, 8).Select(i => Maths.Direction(i * 45))];

    public void Walk(Vector2 way) => host.Input.SetAxes("Horizontal", "Vertical", way);

    public void Aim(Vector2 point)
    {
        var player = Sc_Cerveau.instance;
        if (player.cameraRef != null)
            host.Input.MoveMouse(
                player.cameraRef.WorldToScreen(
                    player.Gun.Position + (point - player.Gun.Position).Normalized() * PointerReach
                )
            );
    }

    public void Fire(bool firing)
    {
        if (firing)
            host.Input.Press("Attack");
        else
            host.Input.Release("Attack");
    }

    public void Tap(string action) => host.Input.Tap(action);

    /// <summary>Holds an action for long enough to confirm it. All such actions share one timer, so only one at a time.</summary>
    public void Hold(string action)
    {
        if (heldUntil.Count > 0)
            return;
        heldUntil[action] = Time.RealNow + HoldSeconds;
        host.Input.Press(action);
    }

    public void Click(Entity control) => new MenuUser(host, InputDevice.Mouse).PointAt(control);

    public void Rest()
    {
        Walk(Vector2.Zero);
        Fire(false);
    }

    /// <summary>Lets some frames pass, and lets go of what has been held long enough.</summary>
    public void Wait(int frames)
    {
        host.Frames(frames);
        foreach (var (action, until) in heldUntil)
            if (Time.RealNow > until && heldUntil.Remove(action))
                host.Input.Release(action);
    }
}
