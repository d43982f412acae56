namespace Korvan.Game;

public sealed partial class _Sc_roundManager
{
    /// <summary>Starts a new run in this scene. The end screen has already set the biome index to 0.</summary>
    public void restartfromTheBeginning()
    {
        // What the old run's arrival still had to do must not reach the new one.
        StopAll();
        _Sc_EnemiesList.instance.freeEnemiesOfTheirRoom();
        FadeOutBiomeMusic();
        Music.stopMusic(_Sc_biomeMusic.PercussionLayer);

        isWaitingForDungeon = true;
        ThePlayer.MoveTo(Vector2.Zero);
        _Sc_camera.instance.smoothCameraToPlayer();

        // Before the new dungeon is built, whose shop may take the same object from the pool.
        if (weaponSpawned != null)
            weaponSpawned.disable();
        weaponSpawned = null;
        TearDownDungeon();
        _Sc_TacticalObjectManager.instance.clearLists();
        _Sc_setDungeonBounds.instance.callADungeon();

        PlayerData.instance.Clear();
        var bodies = ThePlayer.Hub.sc_switch;
        (bodies.onBoardingLockSwitch, bodies.canForceSwitch) = (false, true);
        ResetPlayerState();
        foreach (var spawner in spawnerRewardList)
            spawner.ResetSpawn();
        if (_Sc_RewardRoom.Exists)
            _Sc_RewardRoom.instance.ResetRoom();
    }

    private static void TearDownDungeon()
    {
        foreach (var culling in Scene.AllByTag(Tags.DoorCull))
            culling.Parent!.Destroy();
        _Sc_ResetObjectsInScene.instance.ResetItems();
        if (Scene.FindByName(ObjectNames.DungeonParent) is not { } dungeon)
            return;
        foreach (var piece in dungeon.Children)
            piece.Destroy();
    }

    private static void ResetPlayerState()
    {
        var hub = ThePlayer.Hub;
        hub._sc_piloteHealth.Resethealth();
        Sc_ChipSlots.instance.resetStats();
        Sc_ChipSlots.instance.sc_pucesBonus.clearBonus();
        hub.sc_player_fire.ResetGun();
        hub._sc_playerExperience.ResetXp();
        hub._sc_energieRobot.resetEnergy();
        if (hub.sc_switch.IsKorvan)
            hub.sc_switch.ForceSwitch();
        _Sc_Chronometre.instance.resetUi();
        _Sc_TimeStamps.instance.resetUi();
        _Sc_moneyManager.instance.manualStart();
        hub._sc_tacticalAbilityLauncher.removeTacticalAbility();
        hub._sc_playerPassiveStats.resetStats();
        Sc_EndStats.instance.clearPassives();
        Sc_EndStats.instance.resetEndStats();
        PersoRecapScreen.instance.resetUi();
        hub.clearAllPassives();
        _Sc_KeysInventory.instance.resetUi();
        FullMapMenu.instance.clearSprites();
        hub.sc_switch.setMovementSpeed();
        hub._sc_switchAoe.resetProperties();
        _Sc_AbilitiesHud.instance.resetUi();
        if (currentBiome <= 0)
            EmptyChips();
        _Sc_FadeInUp.instance.ResetUI();
        _Sc_HealthBossDisplay.instance.resetUI();
        _Sc_DamageBorderScreen.instance.resetUi();
        _Sc_CanvasReseter.instance.ResetpassifPool();
    }

    private static void EmptyChips()
    {
        _Sc_persoRecap_Inventory.instance.cleanInventory();
        Sc_ChipSlots.instance.resetStats();
        PersoRecapScreen.instance.clearChipSlots();
    }
}
