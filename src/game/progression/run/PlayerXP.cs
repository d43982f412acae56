namespace Korvan.Game;

/// <summary>The tuning of the level curve and of enemy health, kept for as long as the app runs.</summary>
public sealed class PlayerXP : SurvivingSingleton<PlayerXP>
{
    public float XpMultiplier = 1.1f;
    public float BaseRequiredXp = 40;
    public float EnemyHealthMultiplier = 0.8f;
    public bool DisableSkeletons;
    public bool DisableParticles;

    /// <summary>Whether effect pools and effect groups stay idle.</summary>
    public static bool ParticlesDisabled => Exists && instance.DisableParticles;

    /// <summary>The experience that leads from the current level to the next.</summary>
    public static int GetNextRequiredXP() =>
        (int)
            Math.Round(
                (double)(MathF.Pow(instance.XpMultiplier, _Sc_playerExperience.CurrentLevel) * instance.BaseRequiredXp)
            );

    /// <summary>Does nothing: each shot reads <see cref="DisableSkeletons"/> as it is fired.</summary>
    public void DisableAllSkeletons(bool state) { }

    public void DisableAllParticles(bool state)
    {
        if (state)
            Scene.All<_Sc_ParticleManager>(includeInactive: true).ForEach(effect => effect.Stop());
        DisableParticles = state;
    }
}
