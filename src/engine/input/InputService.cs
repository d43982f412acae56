namespace Korvan.Engine;

/// <summary>One game's input: at the start of each frame, turns what the devices reported into actions.</summary>
internal sealed class InputService : Service
{
    private readonly Dictionary<string, ActionState> actionsByName = [];
    private readonly List<ActionState> actions = [];
    private readonly Dictionary<string, MapSwitch> switches = [];
    private (InputDevice, Pad?) deviceBefore;

    public event Action<Pad>? PadConnected;
    public event Action<Pad>? PadDisconnected;
    public event Action<ActionState>? ActionUsed;
    public event Action? DeviceChanged;

    public Devices Devices { get; } = new();

    public ActionState Action(string name)
    {
        if (actionsByName.TryGetValue(name, out var action))
            return action;
        actions.Add(action = new ActionState(name));
        return actionsByName[name] = action;
    }

    public bool IsBound(Binding control) =>
        actions.Exists(action =>
            action.Bindings.Exists(bound => bound.Control == control || bound.Control == Binding.Negative(control))
        );

    public MapSwitch Switch(string category) =>
        switches.TryGetValue(category, out var map) ? map : switches[category] = new MapSwitch();

    public void SwitchAll(bool on)
    {
        foreach (var map in switches.Values)
            map.Set(on);
    }

    public void Add(InputMap map)
    {
        var mapSwitch = Switch(map.Category);
        mapSwitch.Set(map.StartsEnabled);
        foreach (var action in actions)
            action.Bindings.RemoveAll(binding => binding.Map == mapSwitch);
        foreach (var (action, control) in map.Bindings)
            Action(action).Bindings.Add((mapSwitch, control));
    }

    public void Consume(ActionState consumed)
    {
        consumed.ConsumePress(Devices);
        foreach (var action in actions)
            action.RecheckPress(Devices);
    }

    /// <summary>First, so that the other services see this frame's input.</summary>
    protected internal override int Order => int.MinValue;

    protected internal override void BeginFrame()
    {
        float seconds = Time.RealDelta;
        Devices.Advance(seconds);
        foreach (var action in actions)
            action.Advance(Devices, seconds);

        while (Devices.PadChanges.TryDequeue(out var change))
            (change.Connected ? PadConnected : PadDisconnected)?.Invoke(change.Pad);
        var device = (Devices.LastDevice, Devices.LastPad);
        if (device != deviceBefore)
        {
            deviceBefore = device;
            DeviceChanged?.Invoke();
        }

        // By index, since a listener may ask for an action that is not listed yet.
        for (int i = 0; i < actions.Count; i++)
            if (actions[i] is { Held: true } or { Released: true } or { Value: not 0 })
                ActionUsed?.Invoke(actions[i]);
    }
}
