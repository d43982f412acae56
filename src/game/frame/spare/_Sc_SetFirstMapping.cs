namespace Korvan.Game;

/// <summary>Puts the default bindings back.</summary>
public sealed class _Sc_SetFirstMapping : Component
{
    /// <summary>A category's default bindings are the resource at this path and its name.</summary>
    public const string Folder = "InputMaps/";

    public void ManualStart()
    {
        foreach (
            var category in (ReadOnlySpan<string>)
                [InputMaps.Default, InputMaps.Unassignable, InputMaps.UnassignableMenu]
        )
        {
            if (Resources.Load<InputMap>(Folder + category) is not { } map)
                continue;
            Input.AddMap(map);
            Input.EnableMap(category);
        }
    }
}
