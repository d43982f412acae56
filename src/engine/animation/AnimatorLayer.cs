namespace Korvan.Engine;

/// <summary>A set of states of which one plays at a time; the first declared is the default.</summary>
public sealed class AnimatorLayer
{
    private readonly AnimatorController controller;
    private readonly List<AnimatorState> states = [];

    internal AnimatorLayer(AnimatorController controller) => this.controller = controller;

    public IReadOnlyList<AnimatorState> States => states;

    /// <summary>The weight that an animator starts with. A layer at 0 runs but writes nothing.</summary>
    public float Weight { get; set; } = 1;

    /// <summary>The name of each state that a transition of this layer leads to.</summary>
    public IEnumerable<string> Targets =>
        FromAnyState.Concat(states.SelectMany(state => state.Transitions)).Select(transition => transition.Target);

    internal List<Transition> FromAnyState { get; } = [];

    /// <summary>The state of that name, which is added if it is new.</summary>
    public AnimatorState State(string name)
    {
        if (Find(name) is { } known)
            return known;
        states.Add(new AnimatorState(controller, name));
        return states[^1];
    }

    /// <summary>Enters <paramref name="target"/> from any state. Only a trigger re-enters the current state.</summary>
    public AnimatorLayer Any(string target, params When[] conditions)
    {
        FromAnyState.Add(controller.Declare(target, conditions, afterClip: false));
        return this;
    }

    public AnimatorState? Find(string name)
    {
        foreach (var state in states)
        {
            if (state.Name == name)
                return state;
        }
        return null;
    }
}
