namespace Korvan.Game;

/// <summary>The quality at which the camera draws.</summary>
public sealed class _Sc_GraphicsOptionsList : _Sc_OptionsList
{
    protected override void Init() => currentOptionSelected = Options.graphicsQuality;

    protected override void SaveOption()
    {
        Options.graphicsQuality = currentOptionSelected;
        Options.saveOptions();
        if (_Sc_camera.Exists)
            _Sc_camera.instance.UpdateQuality();
    }
}
