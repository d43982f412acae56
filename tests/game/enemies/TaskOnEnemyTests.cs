namespace Korvan.Tests;

/// <summary>The general tree tasks, each run by a real enemy that stands in a fight.</summary>
public sealed class TaskOnEnemyTests : IDisposable
{
    private readonly Host host = new();
    private readonly Arena arena;
    private readonly _Sc_CharaHealthOpti health;
    private readonly Entity enemy;

    public TaskOnEnemyTests()
    {
        arena = host.StartArena(0, "fight-hall");
        health = arena.AddEnemy(Roster.Cantor, new(20, 0), awake: false);
        enemy = health.Entity;
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void ConditionsReadTheEnemyAndItsSurroundings()
    {
        var destroyed = At(Vector2.Zero);
        destroyed.Destroy();
        host.Frames();
        enemy[EnemyLayout.Detection].Require<_Sc_playerDetected>().playerDetected = true;
        health.State!.hasAttackLoop = true;
        enemy[EnemyLayout.BossAttackTimer].Add(new _Sc_InstantiateBoss1Attk3 { timeOver = true });
        var (cursor, crossed) = (new Shared<int> { Value = 3 }, new Shared<bool>());
        Node Threshold() =>
            new BDT_CheckFloatInferior
            {
                comparator = 5,
                attkCursor = cursor,
                isbelowPalier = crossed,
            };

        (bool Succeeds, Node Task)[] steps =
        [
            (false, new BDT_CheckIfNull { objectTocheck = destroyed }),
            (true, new BDT_CheckIfNull { objectTocheck = destroyed, mustBeNull = true }),
            (true, new BDT_DetectLoop()),
            (true, new BDT_EnemyActionField()),
            (false, new BDT_RayCastDetectTag { spawnPoint = enemy, laserRange = 500 }),
            (
                true,
                new BDT_RayCastDetectTag
                {
                    spawnPoint = enemy,
                    laserRange = 500,
                    myLayerMask = LayerMask.All,
                }
            ),
            (true, new BDT_CooldownBool()),
            (true, new BDT_SetCooldownBool()),
            (false, new BDT_CooldownBool()),
            (false, new BDT_DetectEnnemies()),
            (false, new BDT_FleeObject()),
            (true, new BDT_zodavidoCheckSurroundings()),
            (false, Threshold()),
            (true, Nodes.Do(() => health.currentHealth = 5)),
            (true, Threshold()),
            (true, Nodes.Do(() => health.currentHealth = 6)),
            (true, Threshold()),
        ];

        Assert.All(steps, step => Assert.Equal(step.Succeeds, Succeeds(step.Task)));
        Assert.Equal(0, cursor.Value);
    }

    [Fact]
    public void ActionsChangeHowTheEnemyLooksAndWhatItShows()
    {
        var state = health.State!;
        var (skeleton, rig) = (enemy[EnemyLayout.Skeleton], state.skeletonAnimationScript);
        var (left, right, marker) = (At(new(-3, 1)), At(new(4, 2)), At(Vector2.Zero));
        var box = marker.AddChild("Box").Add<BoxCollider>();
        var sprite = marker.Add<SpriteRenderer>();
        var effect = Effects.Play(EffectTags.CorruptedExplo, enemy.Position)!;
        _Sc_camera.instance.parentFollowTarget.Add(marker);

        AssertEachActs(
            (
                new BDT_ActivateAnimationComponent { skeleton = skeleton, activate = false },
                () => !skeleton.Active && !rig.Renderer.Enabled
            ),
            (new BDT_ActivateAnimationComponent { skeleton = skeleton }, () => rig.IsRunning && rig.Renderer.Enabled),
            (
                new BDT_SetSortingLayer { skeletonAnimationScript = rig, order = 9 },
                () => rig.Renderer.SortingOrder == 9
            ),
            (new BDT_SetActiveList { objectToSets = [left, right] }, () => !left.Active && !right.Active),
            (new BDT_resetFx { fxToReset = effect }, () => !effect.Active),
            (
                new BDT_RemoveObjectFromCamera { objectToRemove = marker },
                () => !_Sc_camera.instance.parentFollowTarget.Contains(marker)
            ),
            (
                new BDT_changeSpriteColor { aimSrpite = sprite, newColor = Palette.Rose },
                () => sprite.Color == Palette.Rose
            ),
            (Nodes.Sequence(Nodes.Do(() => state.gun.Angle = 0), new BDT_CheckFacing()), () => skeleton.Scale.X > 0),
            (Nodes.Sequence(Nodes.Do(() => state.gun.Angle = 180), new BDT_CheckFacing()), () => skeleton.Scale.X < 0),
            (
                new BDT_ChangeHitScale { newVectorScale = new(3) },
                () => enemy.Require<_Sc_hitEnnemyFeedback>().hitScale.X == 3
            ),
            (new BDT_setFacing(), () => !state.canFace),
            (
                new BDT_setBoxCollider2D
                {
                    colliderToSet = box,
                    profileToUSe = 1,
                    profileTable = [new(default, default, default), new(new(1), new(2), new(3))],
                },
                () => (box.Entity.LocalPosition.X, box.Offset.X, box.Size.X) == (1, 2, 3)
            )
        );
    }

    [Fact]
    public void ActionsCommandItsGunsAndItsWalk()
    {
        var (agent, gun) = (enemy.Require<PathAgent>(), enemy.Require<_Sc_attkEnnemy>());
        var holder = enemy.AddChild("Attacks");
        holder.Add<_Sc_DestroyChild>();
        var attack = holder.AddChild("Attack");
        var number = new Shared<float>();

        AssertEachActs(
            (new BDT_shootCancel(), () => gun.isDead),
            (
                new BDT_shootCancel
                {
                    useID = true,
                    attackID = gun.attackID,
                    killBurst = false,
                },
                () => !gun.isDead
            ),
            (Nodes.Do(() => gun.cdTime = 3), () => number.Value == 0),
            (new BDT_GetWeaponCoolDown { attackID = gun.attackID, attkCoolDown = number }, () => number.Value == 3),
            (new BDT_DestroyAttack { child = enemy.ChildCount - 1 }, () => attack == null),
            (
                new BDT_SetReachDistance
                {
                    distanceToReach = 11,
                    updateSpeed = true,
                    speedToSend = 13,
                },
                () => (agent.EndReachedDistance, agent.MaxSpeed) == (11, 13)
            ),
            (new BDT_StopAiMove(), () => !agent.CanMove)
        );
    }

    [Fact]
    public void ActionsFindPlacesAndObjects()
    {
        var skeleton = enemy[EnemyLayout.Skeleton];
        var (left, right, marker) = (At(new(-3, 1)), At(new(4, 2)), At(Vector2.Zero));
        right.Angle = 40;
        health.lastProjectileDeathPosition = new(7, 8);
        var (point, flag, found) = (new Shared<Vector2>(), new Shared<bool>(), new Shared<Entity?>());
        var ray = At(arena.At(arena.Plan.FreeSpot));

        AssertEachActs(
            (new BDT_GetLastProjPosition { newPosition = point }, () => point.Value == new Vector2(7, 8)),
            (
                new BDT_ModifyVector3
                {
                    vectorSource = right,
                    usePosition = true,
                    originalvector = point,
                    xOffset = 1,
                },
                () => point.Value == new Vector2(5, 2)
            ),
            (
                new _Sc_RandomPositionEnnemy
                {
                    character = right,
                    minRangeX = 2,
                    maxRangeX = 3,
                    destination = point,
                },
                () => point.Value is { X: >= 6 and <= 7, Y: 2 }
            ),
            (
                new BDT_GetGameObjectInHierarchy
                {
                    target = enemy,
                    childValue = 1,
                    storedTarget = found,
                },
                () => found.Value == skeleton
            ),
            (
                new BDT_GetGameObjectInHierarchy
                {
                    target = enemy,
                    getParent = true,
                    storedTarget = found,
                },
                () => found.Value!.Get<_Sc_InstantiateEnemyPrefab>() != null
            ),
            (new BDT_setLaserRange { anchor1 = left, target = marker }, () => marker.Position == left.Position),
            (
                new BDT_SetPositionWithAnchor
                {
                    anchor1 = left,
                    anchor2 = right,
                    target = marker,
                    desiredPosition = 2,
                },
                () => marker.Position == left.Position
            ),
            (
                new BDT_SetPositionWithAnchor
                {
                    anchor1 = left,
                    anchor2 = right,
                    target = marker,
                    desiredPosition = 1,
                },
                () => marker.Position == right.Position
            ),
            (
                new BDT_CopyRotation { objectToCopy = right, targetObject = marker },
                () => MathF.Abs(marker.Angle - 40) < 0.01f
            ),
            (
                new BDT_GetDirectionBetweenTwoObjects
                {
                    origin = left,
                    target = right,
                    directionBool = flag,
                },
                () => flag.Value
            ),
            (
                new BDT_BossCharge
                {
                    origin = ray,
                    laserlayerMask = LayerMask.Of(Layers.LdObject),
                    target = marker,
                    destination = point,
                },
                () => marker.Position.X > ray.Position.X && Vector2.Distance(point.Value, marker.Position) < 0.01f
            ),
            (
                new BDT_CorruptedExploSpawn { position = ray.Position },
                () => Scene.All<_Sc_CorruptedArea>().Any(area => area.Entity.DistanceTo(ray) < 1)
            )
        );
    }

    [Fact]
    public void ADetectorHandsOverTheEnemyThatEntersIt()
    {
        var sensor = enemy[EnemyLayout.Skeleton];
        var other = arena.AddEnemy(Roster.Kiln, new(-20, 0), awake: false);
        sensor.Add<_Sc_DetectEnemiesCol>();
        Assert.False(Succeeds(new BDT_CheckIfTarget()));

        sensor.Layer = Layers.PlayerProj;
        sensor.Add(new CircleCollider { Radius = 60, IsTrigger = true });
        host.Frames(4);
        var check = new BDT_CheckIfTarget();
        Assert.True(Succeeds(check));
        Assert.Same(other.Entity[EnemyLayout.HurtBox], check.targetToChase.Value);
    }

    [Fact]
    public void ATreeCanClearTheRoomOfShots()
    {
        arena.AddEnemy(Roster.Legionary, new(-24, 14));
        host.Until(() => Scene.All<_Sc_pistolBullet>().Any());
        var shot = Scene.All<_Sc_pistolBullet>().First();
        Assert.False(shot.isDying);
        Assert.True(Succeeds(new BDT_DestroyProjectilesInRoom()));
        Assert.True(shot.isDying);
        host.Until(() => !shot.Entity.Active, 0.3f);
    }

    [Fact]
    public void ScriptedDeathsLeaveTheirAreaAndTheirCoins()
    {
        var death = enemy.DeathHandler();
        static Template Named(string name) => new(name, _ => { });
        (death.AoeDegatPrefab, death.AoeStunPrefab, death.AoeDotPrefab) = (Named("harm"), Named("stun"), Named("rot"));
        (death.crebukPickUp, death.lootNumber) = (new("coin", coin => coin.Add<_Sc_DrawGizmos>()), 3);

        death.Run(death.spawnCrebukCorou());
        host.Seconds(0.5f);
        Assert.Equal(3, Scene.All<_Sc_DrawGizmos>().Count);

        (Action Die, string Area)[] deaths =
        [
            (death.DeathDegat, "harm"),
            (death.DeathStun, "stun"),
            (death.DeathDot, "rot"),
        ];
        foreach (var (die, area) in deaths)
        {
            die();
            Assert.Equal(death.Position, Scene.FindByName(area)!.Position);
        }
        host.Until(() => !enemy.Active, seconds: 1);
    }

    [Fact]
    public void AScriptedHandPortalIsWatchedUntilItsHandIsOut()
    {
        var timer = new _Sc_TimeInPortal { Enabled = false };
        var holder = enemy[EnemyLayout.DamageNumbers];
        var portal = new Template("Portal", root => root.Off().AddChild("Timer").Add(timer));
        Assert.True(Succeeds(new BDT_CkeckCDAttk4()));

        holder.Add(new _Sc_InstantiateBoss1Phase2Attk4 { prefAttk = portal }).LaunchAttk();

        Assert.True(Succeeds(new BDT_CkeckCDAttk4()));

        timer.attackOut = true;
        Assert.False(Succeeds(new BDT_CkeckCDAttk4()));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void ARumbleObeysTheShakeOption(int mode, bool moves)
    {
        _Sc_screenShakeTween.instance.shakePowerMode = mode;
        var before = _Sc_ScreenShake.instance.Position;
        Assert.True(Succeeds(new BDT_ScreenShake1 { shakeDuration = 1, shakeIntensity = 1 }));
        Assert.Equal(moves, _Sc_ScreenShake.instance.Position != before);
    }

    [Fact]
    public void AFlashEndsByItselfAndALateCharmTakesHold()
    {
        var state = health.State!;
        state.hitTime = 0.1f;
        state.changeHitBool(true);
        state.startCharmDelay();
        Assert.Equal(RigSkin.Hit, state.skeletonAnimationScript.Skin);
        host.Seconds(0.9f);
        Assert.NotEqual(RigSkin.Hit, state.skeletonAnimationScript.Skin);
        Assert.False(state.gotCharmed);
        host.Until(() => state.isCharmed, 1);
    }

    private static Entity At(Vector2 place) => Scene.Add(new Entity("Point") { Position = place });

    private bool Succeeds(Node task)
    {
        var tree = enemy.Add(new BehaviourTree(_ => task) { TicksItself = false });
        tree.Tick();
        return tree.Status == NodeStatus.Success;
    }

    /// <summary>Runs each task in turn, and checks a frame later that it has left its mark.</summary>
    private void AssertEachActs(params (Node Task, Func<bool> Holds)[] steps) =>
        Assert.All(
            steps,
            step =>
            {
                Assert.True(Succeeds(step.Task));
                host.Frames();
                Assert.True(step.Holds(), step.Task.GetType().Name);
            }
        );
}
