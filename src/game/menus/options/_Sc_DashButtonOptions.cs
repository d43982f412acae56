namespace Korvan.Game;

/// <summary>Whether touch play dashes by a button (entry 0) or by a swipe.</summary>
public sealed class _Sc_DashButtonOptions : _Sc_OptionsList
{
    protected override void Init() => currentOptionSelected = Options.showDashButton ? 0 : 1;

    protected override void SaveOption()
    {
        Options.showDashButton = currentOptionSelected == 0;
        Options.saveOptions();
        GameEvents.ShowDashButton?.Invoke(Options.showDashButton);
    }
}
