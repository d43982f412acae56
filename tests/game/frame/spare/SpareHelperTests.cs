namespace Korvan.Tests;

/// <summary>The small components and tasks that no template uses.</summary>
public sealed class SpareHelperTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void EachDriverTakesItsAnimatorThroughAllItsStates()
    {
        StateDriver[] drivers =
        [
            new _Sc_dharuMainChuteAnimState(),
            new _Sc_dharuMainCoteAnimState(),
            new _Sc_dharuPoingAnimState(),
            new _Sc_DamageCursorAnimState(),
            new _Sc_heartIconAnimState(),
        ];
        foreach (var driver in drivers)
        {
            var entity = new Entity();
            var animator = entity.Animated(Controllers.FollowBools([.. driver.Parameters]));
            entity.Add(driver);
            Scene.Add(entity);
            foreach (var (state, name) in driver.Parameters.Index().Reverse())
            {
                driver.setState(state);
                host.Frames(2);
                Assert.Equal(name, animator.StateName());
            }
        }
    }

    [Fact]
    public void MarkersAndPlaceholdersHoldNoTreeUp()
    {
        var entity = new Entity();
        Component[] markers =
        [
            new _Sc_GolemAimLaser(),
            new BDT_callBossCamDezoom(),
            new BDT_LineRender(),
            new BDT_WiggleVisual(),
            new _Sc_HealthIconsMovement(),
            new _Sc_energyHudTextAnimations(),
            new _Sc_InputDisplayLinkToMainMenu(),
            new _Sc_MoneyPickUpManager(),
            new HeroDataHolder(),
            new _Sc_dialogue(),
            new _Sc_dialogueSound(),
            new _Sc_SelectDungeonSeed(),
            new _Sc_questProgress(),
        ];
        foreach (var marker in markers)
            entity.Add(marker);
        var timer = entity.AddChild("Timer").Add<_Sc_TimeInPortal>();
        var tree = entity.Add(
            new BehaviourTree(_ =>
                Nodes.Sequence(
                    new BDT_DestroyHandVeruvu(),
                    new BDT_DharuSetIntensity(),
                    new BDT_DestroyChild(),
                    new BDT_InstantiateIfTrue(),
                    new BDT_SpawnExplo(),
                    new BDT_CheckAttkOut()
                )
            )
            {
                TicksItself = true,
            }
        );
        Scene.Add(entity);
        host.Frames();
        Assert.Equal(NodeStatus.Success, tree.Status);

        timer.attackOut = true;
        host.Frames();
        Assert.Equal(NodeStatus.Failure, tree.Status);
    }

    [Fact]
    public void TheFirstMappingBringsBackTheDefaultKeys()
    {
        Input.AddMap(new InputMap(InputMaps.Default, enabled: false).Bind("Attack", Key.J));

        host.Spawn(new _Sc_SetFirstMapping()).ManualStart();

        Assert.Equal((true, false), (Input.IsMapEnabled(InputMaps.Default), Input.IsBound(Key.J)));
        Assert.True(Input.IsBound(MouseButton.Left));
    }

    [Fact]
    public void TheRadarGoesToTheMouse()
    {
        var camera = host.Spawn(new Camera { IsMain = true, Size = 30 });
        var radar = new Entity().AsZone(radius: 1);
        radar.Add<Body>();
        radar.Add(new _Sc_enemyMouseRadar { speed = 10 });
        Scene.Add(radar);

        host.Input.MoveMouse(camera.WorldToScreen(new(8, 6)));
        host.Seconds(2);

        Assert.InRange(Vector2.Distance(radar.Position, new(8, 6)), 0, 0.5f);
    }

    [Fact]
    public void ATelevisionGetsTheCamerasPictureIn4K()
    {
        var camera = host.Spawn(new Camera { Target = new RenderTarget(16, 9) });
        var root = new Entity().AsScreen();
        var image = root.AddImage("icons/heart");
        image.Entity.Add(new ParticlesRenderTextureConsolesOptimization { source = camera });
        Scene.Add(root);

        Assert.Same(camera.Target, image.Sprite);
        Assert.Equal(3840, camera.Target!.Width);
    }

    [Fact]
    public void AListenerHearsOfAChipAndItsSlot()
    {
        (int, _Sc_puceData)? heard = null;
        OnAddedChipDelegate.UpgradedChip(0, Chips.Common[1]);
        OnAddedChipDelegate.onAddedChip += (slot, chip) => heard = (slot, chip);
        OnAddedChipDelegate.UpgradedChip(2, Chips.Common[0]);
        Assert.Equal((2, Chips.Common[0]), heard);
    }
}
