namespace Korvan.Tools;

/// <summary>Works the menus as a person would with one device alone: by moving the focus, or by pointing.</summary>
public sealed class MenuUser(Host host, InputDevice device = InputDevice.Keyboard)
{
    /// <summary>Long enough for any menu to have opened or closed.</summary>
    private const float SettleSeconds = 1.7f;
    private const int MostMoves = 40;

    public bool Points => device is InputDevice.Mouse or InputDevice.Touch;

    /// <summary>The shown control that is, or is lettered by, a text key.</summary>
    public static Entity Control(string key) =>
        FindControl(key) ?? throw new InvalidOperationException($"Nothing in sight is lettered '{key}'.");

    /// <summary>The same, or null when none is shown.</summary>
    public static Entity? FindControl(string key) =>
        Scene
            .All<_Sc_LoadTextlanguage>()
            .Where(text => text.key == key)
            .Select(text => text.Entity.GetInParents<Selectable>())
            .LastOrDefault(control => control is { IsUsable: true } && Canvas.Of(control.Entity) is { Enabled: true })
            ?.Entity;

    /// <summary>The on-screen button of a run that shows an icon.</summary>
    public static Entity Shortcut(string icon) =>
        PauseMenu.instance.pauseButton.GetAllInChildren<Image>().Single(image => image.Entity.Name == icon).Entity;

    /// <summary>Presses keys and clicks at random for a time, with a check after each.</summary>
    public void Fumble(int seed, float seconds, Key[] keys, Action check)
    {
        Mash(new(seed), seconds, keys, check);
        Settle();
    }

    /// <summary>The same, without waiting for the menus afterwards.</summary>
    public void Mash(Random random, float seconds, Key[] keys, Action? check = null)
    {
        var end = Time.RealNow + seconds;
        while (Time.RealNow < end)
        {
            if (random.Next(5) == 0)
                host.Input.Click(
                    Screen.Size * new Vector2(random.NextSingle(), random.NextSingle()),
                    random.Next(3) == 0 ? MouseButton.Right : MouseButton.Left
                );
            else
                host.Input.Tap(keys[random.Next(keys.Length)]);
            host.Frames(random.Next(1, 12));
            check?.Invoke();
        }
    }

    /// <summary>Submits, or points at a control, over and over, as a player does who has yet to see what has opened.</summary>
    public void PressOn(Entity control, float seconds = 0)
    {
        var end = Time.RealNow + seconds;
        do
        {
            if (Points)
                PointAt(control);
            else
                Tap("UISubmit");
        } while (Time.RealNow < end);
    }

    /// <summary>Presses an action's key or pad button, or else points at the control that stands for it.</summary>
    public void Do(string action, Func<Entity> onScreen)
    {
        if (Points)
            PointAt(onScreen());
        else
            Tap(action);
        Settle();
    }

    public void Back(string key = "menuBack") => Do("UICancel", () => Control(key));

    public void Use(string key) => Use(Control(key));

    public void Use(Entity control)
    {
        if (!Points)
            Reach(control);
        Do("UISubmit", () => control);
    }

    /// <summary>Gives a control the focus without submitting it.</summary>
    public void Reach(Entity control)
    {
        if (!TryReach(control))
            throw new InvalidOperationException($"{control.Path} is out of reach of {UiEvents.Selected?.Path}.");
    }

    /// <summary>The same, or says that it cannot be done.</summary>
    public bool TryReach(Entity control)
    {
        if (Points)
        {
            PointAt(control);
            return true;
        }

        // A menu that has just opened takes a direction only once it has seen none held.
        if (UiEvents.Selected != control)
            host.Frames();
        HashSet<(Entity From, (string, float) Way)> tried = [];
        for (var moves = 0; UiEvents.Selected != control; moves++)
        {
            if (moves == MostMoves || UiEvents.Selected is not { } focus)
                return false;
            var ways = WaysTo(control, focus);
            var (axis, sign) = ways.FirstOrDefault(way => tried.Add((focus, way)), ways[0]);
            Move(axis, sign);
        }
        return true;
    }

    /// <summary>The four directions, the most promising first. Coming back to a control means that its first led nowhere.</summary>
    private static (string Axis, float Sign)[] WaysTo(Entity control, Entity focus)
    {
        var (from, to) = (focus.UiRect.Bounds, control.UiRect.Bounds);
        var gap = to.Centre - from.Centre;
        var (upright, level) = (("UIVertical", Sign(gap.Y)), ("UIHorizontal", Sign(gap.X)));
        var isAbove = Math.Abs(gap.Y) > (from.Size.Y + to.Size.Y) / 2 * 0.9f;
        var (first, second) = isAbove ? (upright, level) : (level, upright);
        return [first, second, (second.Item1, -second.Item2), (first.Item1, -first.Item2)];

        static float Sign(float distance) => distance < 0 ? -1 : 1;
    }

    public void Move(string axis, float sign)
    {
        host.Input.Device = device;
        host.Input.SetAxis(axis, sign);
        host.Frames(2);
        host.Input.SetAxis(axis, 0);
        host.Frames(2);
    }

    public void Tap(string action)
    {
        host.Input.Device = device;
        host.Input.Tap(action);
        host.Frames(2);
    }

    public void PointAt(Entity control)
    {
        var centre = control.UiRect.Bounds.Centre;
        var pixel = Canvas.Of(control)!.PointerCamera is { } camera ? camera.WorldToScreen(centre) : centre;
        if (device == InputDevice.Touch)
            host.Input.TouchTap(pixel);
        else
            host.Input.Click(pixel);
        host.Frames(3);
    }

    public void Settle() => host.Seconds(SettleSeconds);
}
