namespace Korvan.Engine;

/// <summary>The states, transitions and parameters that an <see cref="Animator"/> runs. It holds no live state.</summary>
public sealed class AnimatorController
{
    private readonly Dictionary<string, ParameterKind> parameters = [];
    private readonly List<AnimatorLayer> layers = [];

    public AnimatorController() => AddLayer();

    public IReadOnlyDictionary<string, ParameterKind> Parameters => parameters;

    public IReadOnlyList<AnimatorLayer> Layers => layers;

    /// <summary>The first layer's state of that name, which is added if it is new.</summary>
    public AnimatorState State(string name) => layers[0].State(name);

    /// <summary>Gives a state of the first layer a keyed clip.</summary>
    public AnimatorController With(string state, Clip clip)
    {
        State(state).Plays(clip);
        return this;
    }

    /// <summary>Gives a state of the first layer a rig clip other than the one of its own name.</summary>
    public AnimatorController With(string state, string rigClip, bool? loop = null, float speed = 1)
    {
        State(state).Plays(rigClip, loop, speed);
        return this;
    }

    /// <inheritdoc cref="AnimatorLayer.Any"/>
    public AnimatorController Any(string target, params When[] conditions)
    {
        layers[0].Any(target, conditions);
        return this;
    }

    /// <summary>Declares a parameter that no transition reads.</summary>
    public AnimatorController Parameter(string name, ParameterKind kind = ParameterKind.Bool)
    {
        parameters[name] = kind;
        return this;
    }

    /// <summary>Declares bools that a driver sets and that make no difference here.</summary>
    public AnimatorController Ignoring(params IEnumerable<string> names)
    {
        foreach (var name in names)
            parameters.TryAdd(name, ParameterKind.Bool);
        return this;
    }

    /// <summary>Adds a layer, which writes after the earlier ones.</summary>
    public AnimatorLayer AddLayer()
    {
        layers.Add(new AnimatorLayer(this));
        return layers[^1];
    }

    internal Transition Declare(string target, When[] conditions, bool afterClip)
    {
        foreach (var condition in conditions)
            parameters[condition.Parameter] = condition.Kind;
        return new Transition(target, conditions, afterClip);
    }
}
