namespace Korvan.Game;

/// <summary>Fades the energy gauge while something in the world lies behind this point of the screen.</summary>
public sealed class _Sc_camTriggerHudEnergy : Component
{
    private const float FadedAlpha = 0.25f;

    public UiGroup hudEnergyCanvasGroup = null!;
    public LayerMask myLayerMask;
    public bool canRun = true;

    protected override void OnFrame()
    {
        if (!canRun || Camera.Main is not { } camera)
            return;
        bool covers = Physics.OverlapPoint(camera.ScreenToWorld(Position), myLayerMask) != null;
        hudEnergyCanvasGroup.Alpha = covers ? FadedAlpha : 1;
    }
}
