namespace Korvan.Game;

/// <summary>Puts the HUD, the passive pools and the camera's effects back as a new run expects them.</summary>
public sealed class _Sc_CanvasReseter : Singleton<_Sc_CanvasReseter>
{
    private const float RestingBloom = 3;

    public Entity? chipsParent;

    private readonly List<OnSelectPuce> _onSelectPucesArray = [];

    public void GetReferences()
    {
        _onSelectPucesArray.Clear();
        if (chipsParent == null)
            return;
        foreach (var child in chipsParent.Children)
        {
            if (child.TryGet<OnSelectPuce>(out var button))
                _onSelectPucesArray.Add(button);
        }
    }

    public void CallResets()
    {
        _Sc_viePiloteHud.instance?.resetUi();
        _Sc_energieRobotHud.instance?.resetUi();
        _Sc_experiencGaugeHud.instance?.resetUi();
        _Sc_Chronometre.instance?.resetUi();
        _Sc_TimeStamps.instance.resetUi();
        Scene.Find<_Sc_KeysInventory>()?.resetUi();
        _Sc_AbilitiesHud.instance?.resetUi();
        ResetpassifPool();
        PersoRecapScreen.instance?.resetUi();
        _Sc_camera.instance?.canUseUrgencyCam = false;
    }

    public void ResetpassifPool()
    {
        _Sc_energyList.instance?.ResetList();
        _Sc_attackList.instance?.ResetList();
        _Sc_survivalList.instance?.ResetList();
        Sc_EndStats.instance?.clearPassives();
    }

    public void resetAllCamEffects()
    {
        if (_Sc_camera.instance?._volume is not { } volume)
            return;
        volume.Aberration.Value = 0;
        volume.LensDistortion.Value = 0;
        volume.WhiteBalance.Value = 0;
        volume.MotionBlur.Value = 0;
        volume.Bloom.Value = RestingBloom;
        volume.Grain.Value = 0;
    }

    public void chipSlotsReset()
    {
        foreach (var button in _onSelectPucesArray)
            button.manualStart();
    }

    protected override void OnInstanceCreated() => GetReferences();
}
