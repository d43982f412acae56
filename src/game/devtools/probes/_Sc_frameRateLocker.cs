namespace Korvan.Game;

/// <summary>Fixes the frame rate and switches vertical sync off.</summary>
public sealed class _Sc_frameRateLocker : Component
{
    public int frameRate = 60;
    public bool controlFrameRate;

    protected override void OnStart()
    {
        if (!controlFrameRate)
            return;
        App.FrameRate = frameRate;
        Screen.VerticalSync = false;
    }
}
