namespace Korvan.Game;

/// <summary>The end-of-run screen: it shows how the run went and saves the slot.</summary>
/// <remarks>It runs while time stands still, so its waits are in real time.</remarks>
public sealed partial class MenuFin : Singleton<MenuFin>
{
    private const int RestartEntry = 0;
    private const int LeaveEntry = 1;

    private static readonly Wait CloseTime = Wait.Real(0.5f);
    private static readonly string[] BiomeNames = ["nameBiome1", "nameBiome2", "nameBiome3", "nameBiome4"];

    public Entity mainBkg = null!;
    public _Sc_gameOverMenuAnim _sc_gameOverMenuAnim = null!;

    /// <summary>The restart entry, then the one that leads out and has the first focus, then any others.</summary>
    public readonly List<Button> buttons = [];
    public readonly List<Entity> winArt = [];
    public readonly List<Entity> loseArt = [];

    public bool canBeClose;

    private string biomeName = "";

    public void Activation(bool active, bool success)
    {
        canPlayAgin = canNext = true;
        if (active)
            Open(success);
        else
            Close();
    }

    public void SetImages(bool win)
    {
        winArt.ForEach(art => art.Active = win);
        loseArt.ForEach(art => art.Active = !win);
    }

    public void desacButtons(bool desacRestart, bool desasBackMenu, bool desacQuit = false, bool desacDetails = false)
    {
        if (desacRestart)
            buttons[RestartEntry].Enabled = false;
        if (desasBackMenu)
            buttons[LeaveEntry].Enabled = false;
    }

    public void SendSave() => _Sc_DataToSave.instance.Save();

    protected override void OnInstanceCreated() => EnableButtons(false);

    protected override void OnInstanceDestroyed() => _Sc_KorvansExperience.instance?.setCanRun(false);

    private void Open(bool success)
    {
        _Sc_KorvansExperience.instance.setCanRun(false);
        SetImages(success);
        canLaunchButton = canBeClose = Pause.instance.inGameOver = true;
        EnableButtons(false);
        EnableButtons(true);
        _Sc_dofManager.instance.toggleDof(true);
        HudCover.instance.Hide();
        _Sc_HealthBossDisplay.instance.exteriorfade(active: false);
        Scene.Find<_Sc_TextHud>()?.Hide();
        mainBkg.Active = true;
        _sc_gameOverMenuAnim.StartAnim();
        FillPanels();
        SendSave();
        this.IgnoreStrayPresses();
        DisplayInput.instance.SetSelectedGameObject(buttons[LeaveEntry].Entity);
    }

    private void FillPanels()
    {
        var hub = Sc_Cerveau.instance;
        int biome = Math.Clamp(_Sc_roundManager.currentBiome, 0, BiomeNames.Length - 1);
        biomeName = BiomeNames[biome];
        Sc_EndStats.instance.getInfos();
        _Sc_gameOverBiomeInfos.instance.getInfos(biomeName, biome);
        _Sc_gameOverLoadoutInfos.instance.getInfos(
            hub._sc_tacticalAbilityLauncher._sc_tacticalAbility,
            hub.sc_player_fire.myWeaponData,
            Sc_ChipSlots.instance.PucesList
        );
        _Sc_gameOverSpeedrunInfos.instance.getInfos(_Sc_TimeStamps.instance.stampTable);
        Sc_EndStats.instance.sendGameInfos();
    }

    private void Close()
    {
        EnableButtons(false);
        Pause.instance.inGameOver = false;
        _Sc_dofManager.instance.toggleDof(false);
        HudCover.instance.Show();
        if (!canBeClose)
            return;
        _sc_gameOverMenuAnim.CloseAnim();
        RunAfter(CloseTime, SwitchOff);
    }

    private void SwitchOff()
    {
        Pause.instance.disableEndMenuComponents();
        _sc_gameOverMenuAnim.VideAnim();
    }

    private void EnableButtons(bool enabled) => buttons.ForEach(button => button.Enabled = enabled);
}
