namespace Korvan.Engine;

/// <summary>One condition of an animator transition. Using a parameter in a condition declares it.</summary>
public readonly record struct When(string Parameter, ParameterKind Kind, int Value, bool Equal = true)
{
    public static When True(string name) => new(name, ParameterKind.Bool, 1);

    public static When False(string name) => new(name, ParameterKind.Bool, 0);

    public static When Is(string name, int value) => new(name, ParameterKind.Int, value);

    public static When IsNot(string name, int value) => new(name, ParameterKind.Int, value, Equal: false);

    public static When Trigger(string name) => new(name, ParameterKind.Trigger, 1);
}
