namespace Korvan.Content;

/// <summary>The biome's camera with its shakes, post effects and the overlay that frames a death.</summary>
public static class CameraRig
{
    private const float RestingSize = 28;
    private const float KorvanSize = 36;
    private const float FightSize = _Sc_camera.FightSize;
    private const float BossFightSize = _Sc_camera.BossFightSize;

    // Wider than any view, so that a room is shown before its wall comes in.
    private static readonly Vector2 CullingReach = new(220, 130);

    public static void AddTo(Entity scene)
    {
        var rig = scene.AddChild(ObjectNames.MainCameraParent);
        rig.Add<_Sc_screenShakeTween>();

        var camera = rig.AddChild("Camera");
        camera.AddChild("Blocker");
        camera.Add(
            new Camera
            {
                IsMain = true,
                Size = RestingSize,
                Background = RoomScenery.Void,
                Mask = ~LayerMask.Of(Layers.Map),
            }
        );
        camera.Add<PostEffects>();
        camera.Add(Follower(AddCullingCollider(camera)));
        camera.Add<_Sc_ScreenShake>();
        camera.Add(new _Sc_PostProcessEffectsManager { aberationCurve = Curve.Smooth((0, 0), (0.15f, 0.4f), (1, 0)) });
        var lens = camera.Add(
            new _Sc_LensDistortionCurve { distortionCurve = Curve.Smooth((0, 0), (0.2f, -0.2f), (1, 0)) }
        );
        camera.Add<_Sc_dofManager>();
        camera.Add(new _Sc_slowMotion { timeValue = 0.3f });

        AddDeathOverlay(scene, lens);
    }

    private static Entity AddCullingCollider(Entity camera)
    {
        var culling = camera.AddChild("Culling");
        culling.Layer = Layers.CullingLayer;
        culling.Add(new BoxCollider { Size = CullingReach, IsTrigger = true });
        return culling;
    }

    private static _Sc_camera Follower(Entity culling) =>
        new()
        {
            isMainCam = true,
            CullCamera = culling,
            cameraDist = 12,
            controllerOffset = 6,
            defaultOrthographicSize = RestingSize,
            combatOrtographicSize = FightSize,
            // Half-way, so that a change of bodies neither jolts the view nor loses the enemies.
            switchOrtographicSize = (RestingSize + FightSize) / 2,
            dialogueOrthographicSize = 20,
            onBoardingCineOrthographicSize = 22,
            smoothSpeedCinematic = 0.08f,
            smoothSpeedOnboarding = 0.05f,
            urgencyCurve = Curve.Smooth((0, KorvanSize), (1, KorvanSize - 0.8f), (2, KorvanSize)),
            urgencyLoopTime = 2,
            urgencySpeed = 1,
            endRoomCurve = Curve.Smooth((0, FightSize), (0.25f, FightSize + 1.5f), (1.5f, RestingSize)),
            endRoomCurveBoss = Curve.Smooth((0, BossFightSize), (0.4f, BossFightSize + 2), (1.5f, RestingSize)),
            endRoomTime = 1.5f,
            endRoomSpeed = 1,
            startBiomeCurve = Curve.Smooth((0, 22), (1, RestingSize)),
            startBiomeSpeed = 0.6f,
            startResetCurve = Curve.Smooth((0, RestingSize), (1, 22)),
            smoothCurveMouse = Curve.Smooth((0, 0.6f), (1, 0.1f)),
            smoothCurveController = Curve.Smooth((0, 0.6f), (1, 0.2f)),
        };

    private static void AddDeathOverlay(Entity scene, _Sc_LensDistortionCurve lens)
    {
        var overlay = scene.AddChild("Death overlay").AsScreen(ScreenOrder.DeathOverlay);
        AddBar(overlay, new(0, 0.88f), Vector2.One, Anchor.Top);
        AddBar(overlay, Vector2.Zero, new(1, 0.12f), Anchor.Bottom);
        overlay.AddDimmer(0.1f);
        var words = overlay.AddText("", TextStyles.Title).At(0, 240);
        words.Localised("deathOverlay");
        AddVictoryBackdrop(overlay);
        var defeat = scene.AddChild("Night").AsScreen(ScreenOrder.Backdrop).AddGroup("Defeat");
        defeat.BlocksPointer = false;
        defeat.Entity.Active = false;
        AddFadingVista(defeat.Entity, "title/night", 0.4f);
        foreach (var child in overlay.Children)
            child.Active = false;
        overlay.Add<_Sc_deathCanvasManager>();
        overlay.Add(new DeathOverlayCues { Lens = lens, Words = words });
        overlay.Add(new ResultsBackdrop { Night = defeat.Entity });
    }

    /// <summary>Night falls over the last arena, and then the sun comes up.</summary>
    private static void AddVictoryBackdrop(Entity overlay)
    {
        var night = overlay.AddBox("Victory");
        AddFadingVista(night, "title/night", 0.4f);
        var dawn = AddFadingVista(night, "title/dawn", 0.8f);
        var light = night.Add(new _Sc_ActivateFullCamChild { child = dawn });
        var looks = Controllers.Playing(new Clip(0.5f).Event(0.4f, light.activate), "falling");
        looks.State("falling").OnEnter(_ => dawn.Active = false);
        night.Animated(looks, realTime: true);
        dawn.Active = false;
    }

    private static Entity AddFadingVista(Entity parent, string picture, float seconds)
    {
        var vista = parent.AddVista(picture);
        var group = vista.Add(new UiGroup { Alpha = 0, BlocksPointer = false });
        var rising = new Clip().Float(alpha => group.Alpha = alpha, (0, 0), (seconds, 1));
        vista.Animated(Controllers.Playing(rising), realTime: true);
        return vista;
    }

    private static void AddBar(Entity overlay, Vector2 lowerLeft, Vector2 upperRight, Vector2 edge)
    {
        var bar = overlay
            .AddChild("Bar")
            .Spanning(lowerLeft, upperRight)
            .Pivoted(edge)
            .AsImage(null)
            .Tinted(Palette.Ink)
            .Entity;
        var controller = new AnimatorController();
        controller.State("open").Plays(new Clip().Scale(bar, (0, 1, 0), (0.4f, 1, 1))).To("close", When.True("close"));
        controller.State("close").Plays(new Clip().Scale(bar, (0, 1, 1), (0.5f, 1, 4.2f)));
        controller.State("open").OnEnter(animator => animator.SetBool("close", false));
        bar.Animated(controller, realTime: true);
    }
}
