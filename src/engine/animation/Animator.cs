namespace Korvan.Engine;

/// <summary>
/// Runs a controller's state machine. Unknown parameters are ignored; switched off, it freezes but keeps taking
/// parameters; deactivating its object resets state and parameters.
/// </summary>
public sealed partial class Animator : Component
{
    private readonly Dictionary<string, int> values = [];
    private readonly Dictionary<AnimatorState, StateBehaviour[]> behaviours = [];
    private AnimatorController? controller;
    private Playhead[] playheads = [];
    private Rig? rig;

    /// <summary>Setting another controller starts it from its default states, with fresh parameters.</summary>
    public AnimatorController? Controller
    {
        get => controller;
        set
        {
            if (controller == value)
                return;
            controller = value;
            behaviours.Clear();
            playheads = value == null ? [] : [.. value.Layers.Select(layer => new Playhead(layer))];
            Rebind();
        }
    }

    /// <summary>Runs on real time, as menus must while the game is frozen.</summary>
    public bool RealTime { get; set; }

    public float Speed { get; set; } = 1;

    /// <summary>The rig that states play their rig clips on: unless set, the first on or below this object.</summary>
    public Rig? Rig
    {
        get => rig != null ? rig : rig = Entity.Get<Rig>() ?? Entity.GetInChildren<Rig>();
        set => rig = value;
    }

    public bool HasParameter(string name) => controller != null && controller.Parameters.ContainsKey(name);

    public void SetBool(string name, bool value) => SetInt(name, value ? 1 : 0);

    public bool GetBool(string name) => GetInt(name) != 0;

    public void SetTrigger(string name) => SetInt(name, 1);

    public void ResetTrigger(string name) => SetInt(name, 0);

    public int GetInt(string name) => values.GetValueOrDefault(name);

    public void SetInt(string name, int value)
    {
        if (HasParameter(name))
            values[name] = value;
    }

    /// <summary>The name of a layer's current state, or "" when there is none.</summary>
    public string StateName(int layer = 0) => PlayheadAt(layer)?.Shown?.Name ?? "";

    public bool IsIn(string state, int layer = 0) => StateName(layer) == state;

    /// <summary>Seconds that one pass of a state takes (the current one by default); 0 for an unknown state.</summary>
    public float ClipLength(string? state = null, int layer = 0) =>
        PlayheadAt(layer)?.Layer.Find(state ?? StateName(layer)) is { } found ? LengthOf(found) / found.Speed : 0;

    public void SetLayerWeight(int layer, float weight)
    {
        if (PlayheadAt(layer) is { } playhead)
            playhead.Weight = weight;
    }

    /// <summary>Starts a state afresh at the next update, in the first layer that has it unless one is given.</summary>
    public void Play(string state, int layer = -1, float time = 0)
    {
        for (var i = 0; i < playheads.Length; i++)
        {
            if ((layer >= 0 && layer != i) || playheads[i].Layer.Find(state) is not { } found)
                continue;
            playheads[i].Requested = found;
            playheads[i].Time = time;
            return;
        }
    }

    /// <summary>Goes back to the default states and clears the parameters.</summary>
    public void Rebind()
    {
        values.Clear();
        foreach (var playhead in playheads)
            playhead.Reset();
    }

    /// <summary>Advances by <paramref name="seconds"/> now; 0 shows the effect of parameters without waiting a frame.</summary>
    public void Advance(float seconds)
    {
        foreach (var playhead in playheads)
            Advance(playhead, seconds);
        foreach (var playhead in playheads)
            UseUpTriggers(playhead);
    }

    protected override void OnAnimate() => Advance((RealTime ? Time.RealDelta : Time.Delta) * Speed);

    protected override void OnDeactivated() => Rebind();

    private Playhead? PlayheadAt(int layer) => layer >= 0 && layer < playheads.Length ? playheads[layer] : null;
}
