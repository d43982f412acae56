namespace Korvan.Game;

/// <summary>The counters of a run that outlive its biome scenes.</summary>
internal sealed class RunProgress : Service
{
    public int Level = 1;
    public int SkillPoints;
    public readonly int[] BranchLevels = new int[3];

    public static RunProgress Current => World.Service<RunProgress>();
}
