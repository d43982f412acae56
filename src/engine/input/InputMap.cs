namespace Korvan.Engine;

/// <summary>The bindings of one category of actions, which are switched on and off together.</summary>
public sealed class InputMap(string category, bool enabled = true)
{
    private readonly List<(string Action, Binding Control)> bindings = [];

    public string Category => category;

    /// <summary>Whether the category is on when the map is added.</summary>
    public bool StartsEnabled => enabled;

    public IReadOnlyList<(string Action, Binding Control)> Bindings => bindings;

    public InputMap Bind(string action, params ReadOnlySpan<Binding> controls)
    {
        foreach (var control in controls)
            bindings.Add((action, control));
        return this;
    }
}
