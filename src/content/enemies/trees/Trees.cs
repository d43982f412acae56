using static Korvan.Engine.Nodes;

namespace Korvan.Content;

/// <summary>The ways of fighting that several kinds share.</summary>
public static class Trees
{
    /// <summary>Keeps between two distances, fires its first gun, and strolls for a while.</summary>
    public static Func<Brain, Node> KeepRangeAndFire(float near, float far, float rest) =>
        KeepRange(near, far, rest, brain => brain.Attack(brain.Fire(0)));

    /// <summary>The same around any attack.</summary>
    public static Func<Brain, Node> KeepRange(float near, float far, float rest, Func<Brain, Node> attack) =>
        brain => Sequence(brain.KeepAway(near), brain.CloseIn(far), attack(brain), brain.Wander(rest));
}
