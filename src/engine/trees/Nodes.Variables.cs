namespace Korvan.Engine;

public static partial class Nodes
{
    public static Node Set<T>(Shared<T> variable, Shared<T> value) => Do(() => variable.Value = value.Value);

    public static Node Add<T>(Shared<T> variable, Shared<T> amount)
        where T : INumber<T> => Do(() => variable.Value += amount.Value);

    public static Node Is(Shared<bool> flag) => Check(() => flag.Value);

    /// <summary>Succeeds if the variable holds an entity that has not been destroyed.</summary>
    public static Node Exists(Shared<Entity?> entity) => Check(() => entity.Value != null);

    /// <summary>Succeeds with a probability from 0 to 1.</summary>
    public static Node Chance(Shared<float> probability) => Check(() => Rng.Rules.Value < probability.Value);

    /// <summary>Stores where an entity is; fails if there is none.</summary>
    public static Node ReadPosition(Shared<Entity?> entity, Shared<Vector2> variable) =>
        Sequence(Exists(entity), Do(() => variable.Value = entity.Value!.Position));
}
