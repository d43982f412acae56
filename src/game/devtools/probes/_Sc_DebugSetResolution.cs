namespace Korvan.Game;

/// <summary>Saves a window size from a table, and applies the saved one.</summary>
public sealed class _Sc_DebugSetResolution : Component
{
    public int currentResolution;
    public List<Resolutions> resolutionTable = [];

    private static _Sc_OptionsToSave Options => _Sc_OptionsToSave.instance;

    public void manualStart() => loadLastResolutionSet();

    public void SaveNewResolution()
    {
        var (lenght, height) = resolutionTable[currentResolution];
        Options.resolution = new(lenght, height);
        Options.saveOptions();
    }

    private static void loadLastResolutionSet()
    {
        Screen.RequestedSize = Vector2.Truncate(Options.resolution);
        Screen.FullScreen = Options.fullscreen;
    }

    /// <summary>A width and a height in pixels.</summary>
    public sealed record Resolutions(int lenght, int height);
}
