namespace Korvan.Game;

/// <summary>Says what kind a portal is. It is the player's <see cref="_Sc_EndGameTrigger"/> that acts.</summary>
public sealed class _Sc_EndSalleTrigger : Component
{
    public bool goToNextBiome;
    public bool isTutorialEnd;

    /// <summary>The portal ends the game with a win, whatever <see cref="goToNextBiome"/> says.</summary>
    public bool endGame;
    public int maxBiome = 1;

    public int nextBiomeId = 4;

    public void increaseBiomeDestination(bool reset)
    {
        Log.Info("SetNextLevelObject");
        if (reset)
        {
            (endGame, goToNextBiome, nextBiomeId) = (false, true, 1);
            Log.Info("SetNextLevelObject_ Reset");
        }
        else if (nextBiomeId < maxBiome)
        {
            nextBiomeId++;
            Log.Info("SetNextLevelObject_ Increase");
        }
        else
        {
            (endGame, goToNextBiome) = (true, false);
            Log.Info("SetNextLevelObject_ EndGame");
        }
    }
}
