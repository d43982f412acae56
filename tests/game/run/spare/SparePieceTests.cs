using static Korvan.Content.LevelParts;

namespace Korvan.Tests;

/// <summary>Pieces that a designer may put into a level, and that none of ours holds.</summary>
public sealed class SparePieceTests : IDisposable
{
    private readonly Host host = new();
    private readonly Arena arena;

    public SparePieceTests() => arena = host.StartArena(0, "fight-hall");

    private Vector2 Aside => arena.Player.Position + new Vector2(14, 0);

    public void Dispose() => host.Dispose();

    [Fact]
    public void ASimpleRoomSpawnsItsEnemiesInTurn()
    {
        var made = new Template("Made", _ => { });
        var room = new Entity("Simple room").AsZone(radius: 3);
        room.AddChild("Doors").Add<_Sc_DoorSystem>();
        var spawners = Enumerable
            .Range(0, 2)
            .Select(_ =>
                room.AddChild("Spawner")
                    .Add(
                        new _Sc_enemySpawner
                        {
                            effect = made,
                            enemy = made,
                            spawnTime = 0.5f,
                        }
                    )
            )
            .ToList();
        room.Add(
            new _Sc_salleTrigger { spawnerList = spawners.ConvertAll(spawner => spawner.Entity), delaySpawnTime = 1 }
        );

        StepInto(room);
        host.Seconds(0.7f);
        Assert.Equal([false, true], spawners.Select(spawner => spawner.canSpawn));
        host.Seconds(1);
        Assert.Equal([false, false], spawners.Select(spawner => spawner.canSpawn));
    }

    [Fact]
    public void DoorsKeyedToEnemiesOpenWhenTheLastHasLeftButForTheFirst()
    {
        var room = Place(new Entity("Simple doors").AsZone(radius: 3));
        var doors = room.Add<_Sc_salleDoorTrigger>();
        for (int i = 0; i < 2; i++)
        {
            var door = new Entity("Door");
            door.AddChild("Blocker").Off();
            door.AddChild("Leaf").AsZone(radius: 1, Layers.LdObject, Tags.Door);
            Place(door);
        }

        var enemy = Place(new Entity("Enemy").AsZone(radius: 1, Layers.EnemyTrigger, Tags.Enemy));
        Assert.Equal([true, true], doors.doorList.Select(door => door.Parent![DoorLayout.Blocker].Active));

        enemy.Active = false;

        Assert.Equal([true, false], doors.doorList.Select(door => door.Parent![DoorLayout.Blocker].Active));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ADoorWithAHandleOpensByHandOutsideAFight(bool inCombat)
    {
        var door = arena.Room._sc_salleDoorTrigger.doorList.Single().Require<_Sc_doorResize>();
        door.SetClosed(true);
        var handle = door.door1.AddChild("Handle").AsZone(radius: 3, tag: Tags.ClosedDoor);
        handle.Position = arena.Player.Position;
        Pause.instance.inCombat = inCombat;
        host.Frames(4);

        Press("Interact");

        Assert.Equal(inCombat, door.alreadyActivated);
    }

    [Fact]
    public void AMarkedCheckpointTakesAHitPilotBackOnceAndClearsItsEnemies()
    {
        var spawner = Room.AddSpawner(arena.Room.Entity, new(-15, 0), wave: 0, Roster.Kiln, Vector2.One);
        spawner.GetData();
        Assert.NotNull(spawner.prefabToSpawn);
        var checkpoint = new Entity("Checkpoint").AsZone(radius: 3, tag: Tags.Checkpoint);
        checkpoint.Add(
            new _Sc_ResetEnemies
            {
                enemiesToreset = [spawner.Entity],
                _TriggerSalleEnemies = arena.Room,
                activatorPref = new("Activator", root => root.Add<_Sc_ForceSpawnEnm>()),
                _poolCleaner = checkpoint.Add<_Sc_poolTodestroy>(),
            }
        );
        arena.Player.Entity.Add<_Sc_CheckPointSystem>();
        _Sc_roundManager.instance.tuto = true;
        StepInto(checkpoint);

        foreach (bool takenBack in (bool[])[true, false])
        {
            arena.Enter();
            arena.Player._sc_piloteHealth.DealDamage(new PilotHit { goesThroughDash = true });
            host.Seconds(1);
            Assert.Equal(takenBack, arena.Player.Entity.DistanceTo(checkpoint) < 3);
        }

        Assert.True(spawner.prefabToSpawn == null);
    }

    [Fact]
    public void ACharacterCanAnnounceAnObjectiveAndShowItsTargets()
    {
        var guide = new Entity("Guide");
        guide.Ensure(new ChildPath(3));
        guide.AddAt(Speakers.Character("run/keeper", "keeperName", new()), Vector2.Zero);
        var target = Place(TutorialProps.Target.Build());
        var start = guide.Add(
            new _Sc_PlayerObjectiveStart
            {
                myDialogueDataToSend = PilotLines.Spikes,
                myObjectiveDataToSend = Objectives.Of("Targets"),
                targetsList = [target],
            }
        );
        Place(guide);

        start.manualStart();
        Press("Interact");
        Assert.False(target.Active);
        Press("Interact");

        Assert.True(target.Active);
    }

    [Fact]
    public void ASpeakerWhoTalksUnaskedKeepsToOneLineUntilThePlayerLeaves()
    {
        var root = Speakers.Character("run/keeper", "keeperName", PilotLines.Arrival).Build();
        root.Require<_Sc_pnj>().myPnjData.triggerPnj = true;
        var speaker = root.Require<_Sc_dialogueOnPnj>();

        StepInto(root);
        Press("Interact");
        Press("Interact");
        Assert.Equal((true, 1), (speaker.inDialogue, speaker.dialogueIndex));

        arena.Enter();
        Assert.False(speaker.inDialogue);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheFullScreenBoxGoesThroughItsLinesAndGivesTheControlsBack(bool hasTypewriter)
    {
        var root = new Entity("Dialogue box").AsScreen(ScreenOrder.Curtain);
        var button = root.AddBox("Next");
        button.AddImage("run/bubble-tail").Entity.AddText("", TextStyles.Heading, 200);
        var line = button.AddText("", TextStyles.Body, 600);
        if (hasTypewriter)
            line.Entity.Add(new Typewriter { LettersPerSecond = 50 });
        root.Add<_Sc_dialogueInterfaceAnimation>();
        var box = root.Add(
            new _Sc_dialogueInterface
            {
                inDialogue = true,
                currentPnj = root.Add(new _Sc_pnj { myDialogueData = new("One", "Two") }),
            }
        );
        Scene.Add(root);

        box.OpenUI();
        box.setMenuController();
        box.setNameAndColor();
        foreach (string text in (string[])["One", "Two"])
        {
            if (!hasTypewriter)
                box.StartshowText();
            host.Seconds(1);
            Assert.Equal(text, line.Text);
            Press("UISubmit");
        }

        host.Seconds(0.6f);
        Assert.Equal((false, true), (box.inDialogue, Input.IsMapEnabled(InputMaps.Default)));
    }

    [Fact]
    public void ACountdownHoldsTheInputBackForItsLength()
    {
        var label = new Entity("Countdown").AsScreen(ScreenOrder.Curtain).AddText("", TextStyles.Title, 200);
        label.Entity.Add(new _Sc_countDownStart { timeBeforeStart = 3, startMessage = "Go" });
        Scene.Add(label.Entity.Root);
        List<string> shown = [];
        host.Ticked += () => shown.Add(label.Text);

        _Sc_roundManager.instance.startGame();
        host.Seconds(2.9f);
        Assert.True(_Sc_roundManager.instance.spawning);
        host.Seconds(0.8f);

        Assert.Equal((false, false), (_Sc_roundManager.instance.spawning, label.Enabled));
        Assert.Equal(["3", "2", "1", "Go"], shown.Distinct());
    }

    [Fact]
    public void AHandBuiltLevelStartsItsRunAndAnExitZoneLeavesIt()
    {
        _Sc_roundManager.instance.gameHasStarted = false;
        host.Spawn(new _Sc_FakeNavmeshDone());
        host.UntilPlayable();
        Assert.True(_Sc_roundManager.instance.gameHasStarted);

        var exit = new Entity("Exit").AsZone(radius: 3);
        exit.Add<_Sc_nextLevel>();
        StepInto(exit);

        host.Until(() => exit == null);
    }

    [Fact]
    public void AWonGameEndsInTheMenu()
    {
        _Sc_roundManager.instance.GameOver(victory: true);

        host.Until(() => Scenes.Current == SceneLoader.MenuScene);
    }

    [Fact]
    public void TheLocksGiveAndTakeTheKorvanAndThenLiftAllAtOnce()
    {
        var (locks, player) = (Scene.Find<_Sc_applyTutorialLockers>()!, arena.Player);
        locks.applyAllLocks();
        locks.lockSwitch(false);
        host.Seconds(1);
        Assert.True(player.sc_switch.IsKorvan);

        var zone = new Entity("Zone").AsZone(radius: 3);
        zone.Add(new _Sc_ObtainGun { losekorvan = true });
        StepInto(zone);
        host.Seconds(1);
        Assert.True(player.sc_switch.IsPilot);

        locks.unlockAll();
        Assert.False(player.isInTutorial || player.sc_player_fire.gunDead || player._sc_piloteHealth.godMode);
    }

    [Fact]
    public void AZonesGunLockOutlastsTheSuccessesOfItsFirstFiveSeconds()
    {
        var zone = new Entity("Zone").AsZone(radius: 3);
        zone.Add(
            new _Sc_onBoardingObjectiveTrigger
            {
                endObjectiveTrigger = true,
                endObjectiveLaunchDial = true,
                lockShot = true,
                myDialogueDataToSend = PilotLines.Spikes,
                myObjectiveDataToSend = Objectives.Of("Dash"),
            }
        );
        StepInto(zone);
        _Sc_dialogueOnPnj.OfPilot.endDialogue();

        foreach (bool staysLocked in (bool[])[true, false])
        {
            _Sc_onBoardingObjectiveHud.instance.objectiveProgress();
            Assert.Equal(staysLocked, arena.Player.sc_player_fire.onBoardingLockShot);
            host.Seconds(5);
        }
    }

    [Fact]
    public void AStoryCanvasFadesASecondAfterItIsAsked()
    {
        var fader = host.Spawn(
            new _Sc_StoryTellingCanvasManager { transparenceCurve = new(Curve.Linear((0, 1), (1, 0))) }
        );
        var group = fader.Entity.Add<UiGroup>();

        fader.Manualtart();
        host.Seconds(0.9f);
        Assert.Equal(1, group.Alpha);
        host.Seconds(1.3f);
        Assert.Equal(0, group.Alpha);
    }

    [Fact]
    public void APortalsDestinationsRunOutInTheEndOfTheGame()
    {
        var portal = new _Sc_EndSalleTrigger { maxBiome = 2 };
        List<(int, bool)> steps = [];

        foreach (bool reset in (bool[])[true, false, false])
        {
            portal.increaseBiomeDestination(reset);
            steps.Add((portal.nextBiomeId, portal.endGame));
        }

        Assert.Equal([(1, false), (2, false), (2, true)], steps);
    }

    [Fact]
    public void RandomWavesNeverPickPastTheEndOfAShortList()
    {
        var spawner = new Entity("Spawner").Off().Add<_Sc_InstantiateEnemyPrefab>();

        host.Spawn(
                new _Sc_SpawnRandomWaves
                {
                    _randomEnms = [spawner],
                    enemyNumber = 20,
                    currentEnemy = 20,
                }
            )
            .pickEnemiesToACtivate();

        Assert.True(spawner.Entity.Active);
    }

    [Fact]
    public void LoadedDressingJoinsTheTilesGroupsUnlessAGroupIsShut()
    {
        Entity first = null!,
            second = null!;
        Resources.Register(
            "Grouped",
            new Template(
                "Content",
                content =>
                {
                    first = content.Ensure(new ChildPath(0, 0, 0, 0, 0));
                    second = content.Ensure(new ChildPath(0, 0, 1, 0, 0));
                    content.AddChild("Room");
                }
            )
        );
        var tile = new Entity("Tile");
        var open = tile.Ensure(new ChildPath(0, 0, 0, 1)).Parent!;
        tile.Ensure(new ChildPath(0, 0, 1, 0));
        tile.AddChild("Culling");
        tile.Add(new _Sc_GetTileDepth { Content = "Grouped" });

        Place(tile);

        Assert.Equal(("Room", open[0], false), (tile[TileLayout.Room].Name, first.Parent, second.ActiveInScene));
    }

    private Entity Place(Entity entity)
    {
        entity.Position = Aside;
        Scene.Add(entity);
        host.Frames(4);
        return entity;
    }

    private void StepInto(Entity zone)
    {
        host.MovePlayer(Place(zone).Position - new Vector2(0, 2));
        host.Frames(4);
    }

    private void Press(string action)
    {
        host.Input.Tap(action);
        host.Frames(3);
    }
}
