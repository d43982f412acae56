namespace Korvan.Game;

public sealed partial class _Sc_TriggerSalleEnemies
{
    private const int MinimapOpen = 0;
    private const int MinimapHidden = 1;

    /// <summary>A collider that is switched off and on is found again within this many steps.</summary>
    private const int StepsToLeave = 2;

    /// <summary>The first entry has yet to be handled.</summary>
    public bool canCollidePlayer = true;

    /// <summary>The trap run has been finished, and its traps stay off.</summary>
    public bool trapsAreDone;

    private bool playerIsInside;
    private int playerContacts;
    private int stepsWithoutPlayer;

    /// <summary>Wakes the room's sweeping turrets, or stops them for good.</summary>
    public void ActivateTraps(bool activate)
    {
        trapList.RemoveAll(trap => trap == null);
        foreach (var turret in Turrets())
        {
            if (activate)
            {
                turret.activate();
                continue;
            }
            turret.desactivate();
            turret.isDisabled = true;
        }
    }

    public void exitColleffects()
    {
        _sc_minimapIconDisplay?.setSpriteMapColor(false);
        if (isShop)
        {
            _Sc_biomeMusic.instance.stopMusic(_Sc_biomeMusic.ShopLayer);
            _Sc_biomeMusic.instance.playPercuLayer();
        }
        _trapSystem?.activateAllTraps(false);
    }

    /// <summary>Shows this room on the map before it has been entered.</summary>
    public void forceShowMiniMap()
    {
        ShowMapGround();
        _sc_minimapIconDisplay?.canShowItems = true;
        _sc_minimapIconDisplay?.checkBoss();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.IsPlayer())
            playerContacts--;
    }

    // The room switches its own trigger around the player, and a change of body switches the player's. Neither is
    // an exit: the player has left only when a live trigger goes on finding nobody.
    protected override void OnStep()
    {
        bool watching = polyColl is { Enabled: true } || collSalle is { Enabled: true };
        if (!playerIsInside || playerContacts > 0 || !watching || !Sc_Cerveau.Exists || ThePlayer.Hub.isClipping)
        {
            stepsWithoutPlayer = 0;
        }
        else if (++stepsWithoutPlayer >= StepsToLeave)
        {
            playerIsInside = false;
            exitColleffects();
        }
    }

    private IEnumerable<_Sc_LdoEnmAttkLoop> Turrets() =>
        trapList
            .Where(trap => trap != null)
            .Select(trap => trap.Get<_Sc_LdoEnmAttkLoop>())
            .OfType<_Sc_LdoEnmAttkLoop>();

    private void NoticePlayer(Sc_Cerveau? hub)
    {
        playerContacts++;

        // Before the set-up there are no waves to fight; its recheck brings the player in again.
        if (playerIsInside || enemyTable.Count == 0)
            return;
        playerIsInside = true;
        if (DebugInfo.Exists)
            DebugInfo.instance.OnRoomChanged(Entity.Parent!.Name);
        if (canCollidePlayer)
            FirstEntry(hub);
        else
            _sc_minimapIconDisplay?.setSpriteMapColor(true);
        WakeTraps();
    }

    private void FirstEntry(Sc_Cerveau? hub)
    {
        canCollidePlayer = false;
        hub?.lastTriggerSalleEnnmies = this;
        _sc_salleDoorTrigger.Doorculling(display: true);
        ShowMapIcons();
        if (isStart)
            _sc_salleDoorTrigger.ActivateMapLayerObjects();
        if (fightIsOver)
            return;

        RevealOnMap(hub);
        bool peaceful = isStart || isShop || isTreasure;
        if (hub != null && !peaceful)
            ApplyEntryPassives(hub);
        if (hub != null && playerCount != playerCountMax)
            playerCount++;
        if (playerCount == playerCountMax)
            salleState = Entered;
        if (!playerIsHere)
            Welcome();
        if (!peaceful && _Sc_playerPassiveStats.availableSkillPoints > 0)
            _Sc_levelUpNotif.instance.closeAnim();
        StartClocks();

        if (!Rules.StartsOnDemand && !isOnBoarding)
            startFight();
        else if (!forceCloseDoor)
            _sc_salleDoorTrigger.SetDoorInactive(fromTriggerSalle: true);
        fightIsOver |= isTreasure || isShop;
    }

    private void ShowMapIcons()
    {
        if (_sc_minimapIconDisplay is not { } icons)
            return;
        icons.canShowItems = true;
        icons.countItems();
        icons.checkMarchand();
        icons.checkBoss();
        icons.checkSalleSpe();
        icons.setSpriteMapColor(true);
    }

    private void RevealOnMap(Sc_Cerveau? hub)
    {
        if (Entity.Find(RoomLayout.MapDrawing) is not { } drawing)
            return;
        if (drawing.Get<SendToMapList>() is { } map)
        {
            map.isS301Discovered = false;
            map.sendToMap(fromS301: false);
        }

        // The first turrets that the player meets do not poison.
        if (trapList.Count > 0 && hub?.Get<_Sc_progressionData>() is { hasDiscoveredTourelles: false } progress)
        {
            foreach (var turret in Turrets())
                turret.desactivatePoison();
            progress.hasDiscoveredTourelles = true;
        }
        ShowMapGround();
        Entity.GetInChildren<_Sc_roomShadowFadeOut>()?.startFadeOut();
        _sc_salleDoorTrigger.ActivateMapLayerObjects();
    }

    private void ShowMapGround()
    {
        foreach (var piece in Entity[RoomLayout.MapDrawing].Children)
            if (piece.Tag == Tags.GroundMap)
                piece.Active = true;
    }

    private void ApplyEntryPassives(Sc_Cerveau hub)
    {
        if (Passive.Has(Passive.E015))
        {
            var energy = hub._sc_energieRobot;
            energy.Award(energy.maxEnergy * energy.E015EnergyBoost / 100);
        }
        if (Passive.Has(Passive.S042) && Roll.From0To99.Below(S042Chance))
            Run(S042Reverse());
    }

    private void Welcome()
    {
        playerIsHere = true;
        if (!(isShop || isTreasure || Rules.IsTrapRun || Rules.StartsOnDemand))
            SwitchTriggers(false);
        if (isTreasure || Rules.IsTrapRun)
        {
            _sc_salleDoorTrigger.SetDoorInactive(fromTriggerSalle: true);
            OnRoomVisitedDelegate.ClearedRoom();
        }
        else if (!isShop && !IsSpecialTrial)
        {
            EnterCombat();
        }
    }

    private static void EnterCombat()
    {
        _Sc_CanvasMiniMapHudAnim.instance.setState(MinimapHidden);
        Pause.instance.inCombat = true;
        ShowE001Effect(true);
        _Sc_biomeMusic.instance.playCombatLayer();
    }

    private static void ShowE001Effect(bool shown)
    {
        if (Passive.Has(Passive.E001))
            ThePlayer.Pilot[PilotLayout.E001Effect].Active = shown;
    }

    private void StartClocks()
    {
        if (isBoss)
        {
            canRun = true;
            _Sc_biomeMusic.instance.playBossLayer();
            _Sc_biomeMusic.instance.stopMusic(_Sc_biomeMusic.CombatLayer);
        }
        if (isTreasure || !canStartTime)
            return;
        _Sc_Chronometre.instance.gamestarted = true;
        _Sc_Chronometre.instance.setCanRun(ThePlayer.Hub.sc_switch.IsPilot);
    }

    private void WakeTraps()
    {
        if (_trapSystem != null && !Rules.IsTrapRun)
        {
            _trapSystem.activateAllTraps(true);
            collSalle?.Enabled = false;
        }
        ActivateTraps(true);
        if (!Rules.IsTrapRun || trapsAreDone)
            return;
        Entity.Parent![TileLayout.Dressing].Active = true;
        _trapSystem?.activateAllTraps(true);
    }
}
