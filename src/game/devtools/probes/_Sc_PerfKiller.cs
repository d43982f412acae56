namespace Korvan.Game;

/// <summary>Slows the game on purpose, by flooding the log.</summary>
public sealed class _Sc_PerfKiller : Component
{
    public bool usePerfKill;
    public int debugNumber = 100;

    protected override void OnFrame()
    {
        for (var line = 0; usePerfKill && line < debugNumber; line++)
            Log.Info("debugPerfKiller_" + line);
    }
}
