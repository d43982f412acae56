namespace Korvan.Game;

/// <summary>30 frames a second (entry 0) or 60.</summary>
public sealed class _Sc_LockFpsOptionsList : _Sc_OptionsList
{
    protected override void Init() => currentOptionSelected = Options.unlockFPS ? 1 : 0;

    protected override void SaveOption()
    {
        Options.unlockFPS = currentOptionSelected == 1;
        Options.saveOptions();
        Options.ApplyFrameRate();
    }
}
