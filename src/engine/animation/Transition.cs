namespace Korvan.Engine;

/// <summary>A way into a state, taken when all its conditions hold.</summary>
/// <param name="AfterClip">Waits until a clip that does not loop has played to its end.</param>
internal sealed record Transition(string Target, When[] Conditions, bool AfterClip);
