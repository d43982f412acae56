namespace Korvan.Engine;

/// <summary>
/// A value that a task reads and writes: a named variable of its tree (from <see cref="TreeVariables"/>), a constant
/// of its own (any <typeparamref name="T"/> converts to one), or unbound (<c>new()</c>).
/// </summary>
public sealed class Shared<T>
{
    public Shared() => IsUnbound = true;

    internal Shared(T value, string? name) => (Value, Name) = (value, name);

    public T Value { get; set; } = default!;

    /// <summary>The tree's name for the variable; null for a constant or an unbound field.</summary>
    public string? Name { get; }

    /// <summary>The tree's author gave the field neither a variable nor a constant.</summary>
    public bool IsUnbound { get; }

    public static implicit operator Shared<T>(T constant) => new(constant, name: null);
}
