namespace Korvan.Game;

/// <summary>One branch on the first step of the passive menu: its level and the figure that it raises.</summary>
public sealed record PassiveBranchView(Entity Group, Label Level, Label Figure);
