namespace Korvan.Engine;

/// <summary>The named variables of one tree. Asking for a name makes the variable if it is new; a value given is stored in it.</summary>
public sealed class TreeVariables
{
    private readonly Dictionary<string, object> variables = [];

    public Shared<float> Float(string name, float? value = null) => Declare(name, value);

    public Shared<int> Int(string name, int? value = null) => Declare(name, value);

    public Shared<bool> Bool(string name, bool? value = null) => Declare(name, value);

    public Shared<Vector2> Vector(string name, Vector2? value = null) => Declare(name, value);

    public Shared<string> Text(string name, string? value = null)
    {
        var variable = Get<string>(name);
        variable.Value = value ?? variable.Value ?? "";
        return variable;
    }

    public Shared<Entity?> Entity(string name, Entity? value = null)
    {
        var variable = Get<Entity?>(name);
        variable.Value = value ?? variable.Value;
        return variable;
    }

    /// <summary>The variable, or null if the tree has none of that name. Asking for the wrong type throws.</summary>
    public Shared<T>? Find<T>(string name) =>
        variables.GetValueOrDefault(name) switch
        {
            null => null,
            Shared<T> variable => variable,
            _ => throw new InvalidOperationException($"The tree variable '{name}' is not a {typeof(T).Name}."),
        };

    public Shared<T> Get<T>(string name)
    {
        var variable = Find<T>(name);
        if (variable == null)
            variables[name] = variable = new Shared<T>(default!, name);
        return variable;
    }

    private Shared<T> Declare<T>(string name, T? value)
        where T : struct
    {
        var variable = Get<T>(name);
        variable.Value = value ?? variable.Value;
        return variable;
    }
}
