namespace Korvan.Game;

public sealed partial class _Sc_roundManager
{
    /// <summary>Lets the new dungeon's triggers find their doors.</summary>
    private const float SettleDelay = 0.5f;
    private const float ArrivalSeconds = 4.75f;

    private _Sc_SetLights2dLayers? _setlights => Get<_Sc_SetLights2dLayers>();

    public void delayManualStart() => Run(manualStart());

    public void DungeonDoneSetNavMesh()
    {
        ThePlayer.Hub.forceInfiniteStun();
        _impactSensitiveObjects = Get<_Sc_impactSensitiveObjects>();
        _impactSensitiveObjects?.createList();
        _setlights?.findLights();
        cullDoorList.Clear();
        cullDoorList.AddRange(Scene.AllByTag(cullDoorsTag));
        ennemisObject.Clear();
        ennemisObject.AddRange(Scene.AllByTag(Tags.Room).Select(tile => tile[TileLayout.Room]));
        SceneLoader.Print("Dungeon ready");
        _Sc_setDungeonBounds.instance.Scan(OnScan);
    }

    public void OnScan()
    {
        SceneLoader.Print("Path grid scanned");
        foreach (var room in Scene.All<_Sc_CullingRoom>())
            room.Hide();
        if (Scene.Find<_Sc_salleStartTrigger>() is { } start)
            start.OpenFirstDoor();
        else
            startGame();
    }

    public void activateAllenemies()
    {
        foreach (var (tile, room) in Rooms())
        {
            room.ManualStart();
            if (room.isBoss && (!room.isMiniBoss || _BossRoomScript == null))
                _BossRoomScript = room;
            tile.check();
            room.Run(room.recheckEnemeiesInColl());
        }
    }

    public void startGame()
    {
        int look = tuto ? _Sc_SetPilotSkin.TutorialPilot : _Sc_SetPilotSkin.RunPilot;
        _Sc_TutorialProgression.instance.ResetProgression();
        _Sc_SetPilotSkin.instance.setSkin(look);
        _Sc_pilotPortrait.instance.setPortrait(tuto);
        _Sc_menuRewardComposUp.instance.hardClearComposUpToUnlock();
        startGameCorou1();
        introSpeechObj = _Sc_IntroSpeech.instance.Entity;
    }

    /// <summary>The first playable frame.</summary>
    public void giveBackInput()
    {
        spawning = false;
        Input.EnableMap(InputMaps.Default);
        ThePlayer.Hub.freeInfiniteStun();
        _Sc_camera.instance.camIsActive = _Sc_camera.instance.canChangeSmooth = true;
        ThePlayer.Pilot[BodyLayout.Gun].Require<Sc_GunRotation>().canShow = true;
        if (questStart != null)
            questStart.avtivateQuest(ThePlayer.Pilot[BodyLayout.HitCollider].Require<Collider>());
    }

    private IEnumerator<Wait> manualStart()
    {
        yield return Wait.Seconds(SettleDelay);
        if (mustCreateTutoBiome)
        {
            _Sc_setDungeonBounds.instance.callADungeon();
            yield break;
        }

        // The end screen asks for a dungeon even on its way to the menu, when the player is gone.
        if (!Sc_Cerveau.Exists)
            yield break;
        Pause.instance.Enabled = false;
        Input.EnableAllMaps(false);
        ThePlayer.Hub.forceInfiniteStun();
        spawnerRewardList = Scene.All<_Sc_spawnerRewardSpeedrun>(includeInactive: true);
        DungeonDoneSetNavMesh();
        activateAllenemies();
    }

    private IEnumerable<(_Sc_GetTileDepth Tile, _Sc_TriggerSalleEnemies Room)> Rooms()
    {
        foreach (var entity in ennemisObject)
            if (entity.Parent?.Get<_Sc_GetTileDepth>() is { } tile && entity.Get<_Sc_TriggerSalleEnemies>() is { } room)
                yield return (tile, room);
    }

    private void startGameCorou1()
    {
        var camera = _Sc_camera.instance;
        _Sc_HudManagerAnim.instance.HideHudElements();
        spawning = true;
        camera.camIsActive = false;
        _Sc_HealthBossDisplay.instance.exteriorfade(active: false);
        _Sc_HealthBossDisplay.instance.isActive = false;
        foreach (var spawner in Scene.All<_Sc_salleSpe_S101>())
            spawner.launchSpawn();
        foreach (var spawner in Scene.All<_Sc_spawnObject_S104>())
            spawner.launchSpawn();
        ThePlayer.Hub._sc_PotentialLaserTargets.clearAllTargets();
        _Sc_energieRobotHud.instance.setRobotIcon();
        HidePassiveEffects();

        camera.getObjects();
        FullMapMenu.instance.Verification();
        foreach (var door in cullDoorList)
            door.Get<_Sc_doorCulling>()?.startCull();
        camera.Enabled = true;

        // Switching it off and on makes every room near the view report again.
        camera.CullCamera.Active = false;
        camera.CullCamera.Active = true;
        gameHasStarted = true;
        _Sc_LocalisationMaster.instance.changeLanguage();
        startGame2();
    }

    private void startGame2()
    {
        _Sc_OptionsToSave.instance.resetEffectVolume();
        if (currentBiome <= 0)
            EmptyChips();
        _Sc_ExplosionImpactsList.instance.clean();
        if (!isWaitingForDungeon)
            _Sc_CanvasReseter.instance.chipSlotsReset();
        _Sc_CanvasReseter.instance.resetAllCamEffects();
        if (_Sc_projectileShurikenLaunch.Exists)
            _Sc_projectileShurikenLaunch.instance.cleanShuriken();
        foreach (var (tile, room) in Rooms())
        {
            tile.callRecheckPositions();
            room.Run(room.recheckEnemeiesInColl());
        }
        Pause.instance.inCombat = false;
        _Sc_globalLightManager.instance.setValues(currentBiome);
        Run(delayBlackScreenFadeOut());
        Pause.instance.inrewardRoom = false;
        PrepareSpeedrunRewards();
        _Sc_HealthBossDisplay.instance.cantBeDispalyed = true;
        if (currentBiome > 0)
            PlayerData.instance.Load();
        SceneLoader.Print("Run started");
        if (SceneLoader.Exists)
            SceneLoader.instance.FadeOut();

        ScheduleInput();
        Pause.instance.Enabled = true;
        if (!tuto)
            StartGameMusic();
        foreach (var drawing in Scene.All<SendToMapList>())
            if (drawing.activateAtStart)
                drawing.sendToMap(fromS301: false);
    }

    private void PrepareSpeedrunRewards()
    {
        if (currentBiome == LastBiome)
            return;
        if (isWaitingForDungeon && _Sc_RewardRoom.Exists)
            _Sc_RewardRoom.instance.FillPedestals();
        foreach (var spawner in spawnerRewardList)
            spawner.onDongeonEnable();
    }

    private void giveBackInputs(float timer) => RunAfter(timer, giveBackInput);

    private void ScheduleInput()
    {
        if (!_Sc_countDownStart.Exists)
        {
            // In the tutorial it is the end of the story speech that leads to input.
            if (!tuto)
                giveBackInputs(ArrivalSeconds);
        }
        else if (Scene.Find<_Sc_FakeNavmeshDone>() != null)
        {
            giveBackInputs(0);
        }
        else
        {
            _Sc_countDownStart.instance.startCountdown();
            giveBackInputs(_Sc_countDownStart.instance.timeBeforeStart);
        }
    }

    private static void HidePassiveEffects()
    {
        var pilot = ThePlayer.Pilot;
        foreach (var (_, effect) in PassiveAuras)
            pilot[effect].Active = false;
        ThePlayer.Hub.sc_dash.desacA031();
        pilot[PilotLayout.E001Effect].Active = false;
    }
}
