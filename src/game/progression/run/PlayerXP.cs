namespace Korvan.Game;

/// <summary>The tuning of the level curve and of enemy health, kept for as long as the app runs.</summary>
public sealed partial class PlayerXP : SurvivingSingleton<PlayerXP>
{
    public float XpMultiplier = 1.1f;
    public float BaseRequiredXp = 40;
    public float EnemyHealthMultiplier = 0.8f;
    public bool DisableSkeletons;
    public bool DisableParticles;

    /// <summary>Whether effect pools and effect groups stay idle.</summary>
    public static bool ParticlesDisabled => Exists && instance.DisableParticles;
}
