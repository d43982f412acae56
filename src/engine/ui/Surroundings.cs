namespace Korvan.Engine;

/// <summary>What the groups and canvases on and above an object make of it.</summary>
internal readonly record struct Surroundings(float Alpha, bool Locked, bool OnScreen)
{
    public bool Hidden => Alpha <= 0;

    public static Surroundings Of(Entity? entity)
    {
        var (alpha, locked, onScreen) = (1f, false, false);
        for (var at = entity; at is not null; at = at.Parent)
        {
            if (at.Get<UiGroup>() is { Enabled: true } group)
            {
                alpha *= group.Alpha;
                locked |= !group.Interactable;
            }
            if (at.Get<Canvas>() is { } canvas)
            {
                alpha = canvas.Enabled ? alpha : 0;
                onScreen = !canvas.InWorld;
            }
        }
        return new Surroundings(alpha, locked, onScreen);
    }
}
