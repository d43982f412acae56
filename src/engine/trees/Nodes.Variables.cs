namespace Korvan.Engine;

public static partial class Nodes
{
    public static Node Set<T>(Shared<T> variable, Shared<T> value) => Do(() => variable.Value = value.Value);

    public static Node Add<T>(Shared<T> variable, Shared<T> amount)
        where T : INumber<T> => Do(() => variable.Value += amount.Value);

    public static Node Is(Shared<bool> flag) => Check(() => flag.Value);

    public static Node Equal<T>(Shared<T> left, Shared<T> right) =>
        Check(() => EqualityComparer<T>.Default.Equals(left.Value, right.Value));

    /// <summary>Compares entities, of which a destroyed one counts as none.</summary>
    public static Node Equal(Shared<Entity?> left, Shared<Entity?> right) => Check(() => left.Value == right.Value);

    public static Node Less<T>(Shared<T> left, Shared<T> right)
        where T : INumber<T> => Check(() => left.Value < right.Value);

    public static Node Greater<T>(Shared<T> left, Shared<T> right)
        where T : INumber<T> => Check(() => left.Value > right.Value);

    public static Node AtLeast<T>(Shared<T> left, Shared<T> right)
        where T : INumber<T> => Check(() => left.Value >= right.Value);

    public static Node AtMost<T>(Shared<T> left, Shared<T> right)
        where T : INumber<T> => Check(() => left.Value <= right.Value);

    /// <summary>Succeeds if the variable holds an entity that has not been destroyed.</summary>
    public static Node Exists(Shared<Entity?> entity) => Check(() => entity.Value != null);

    /// <summary>Stores a whole number from <paramref name="least"/> up to but excluding <paramref name="limit"/>.</summary>
    public static Node RandomInt(Shared<int> variable, Shared<int> least, Shared<int> limit) =>
        Do(() => variable.Value = Rng.Rules.Range(least.Value, limit.Value));

    public static Node RandomFloat(Shared<float> variable, Shared<float> least, Shared<float> most) =>
        Do(() => variable.Value = Rng.Rules.Range(least.Value, most.Value));

    /// <summary>Succeeds with a probability from 0 to 1.</summary>
    public static Node Chance(Shared<float> probability) => Check(() => Rng.Rules.Value < probability.Value);

    /// <summary>Stores where an entity is; fails if there is none.</summary>
    public static Node ReadPosition(Shared<Entity?> entity, Shared<Vector2> variable) =>
        Sequence(Exists(entity), Do(() => variable.Value = entity.Value!.Position));
}
