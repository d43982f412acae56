/*
 * Drives the game with simulated keyboard, mouse, touch and pad input and checks scenes, menu
 * panels, the device in use, translated text, rumble, the camera and the hardware tier. Much of
 * the state sits in static instances, so a test first starts the part of the game it needs through
 * the Host, which is disposed afterwards. Results are often read some frames or seconds later,
 * because input, zooms and rumbles take effect as the Host steps the game.
 */
namespace Korvan.Tests;

/// <summary>From the title to a run, and the choice of device.</summary>
public sealed class FrameTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Pad)]
    public void ANewPlayerGetsFromTheTitleIntoTheBiomeScene(InputDevice device)
    {
        Scenes.LoadNow(GameContent.FirstScene);
        host.Frames(2);
        if (device == InputDevice.Pad)
            host.Input.Device = device;

        Confirm(device, Screen.Size / 2);
        // The menu scene can be current while the loading canvas still blocks the pointer, and a
        // click sent then would not reach the play button.
        host.Until(() => Scenes.Current == SceneLoader.MenuScene && !SceneLoader.instance.m_CanvasGroup.BlocksPointer);
        Confirm(device, Scene.Find<MainMenu>()!.m_ButtonPlay.Position);
        host.Until(() => Scenes.Current == SceneLoader.BiomeScene && !SceneLoader.IsLoading, seconds: 30);

        Assert.True(_Sc_roundManager.instance.tuto);
    }

    [Fact]
    public void CancelLeavesAPanelThenAsksToQuitThenTakesThatBack()
    {
        var menu = host.StartMainMenu();
        menu.m_About.Press();
        Assert.Same(MenuUser.Control("menuBack"), UiEvents.Selected);
        (bool About, bool Exit)[] expected = [(false, false), (false, true), (false, false), (false, true)];

        // Escape closes the About panel, opens the quit question, closes it and opens it again, so
        // taking the question back leaves the menu able to ask anew.
        foreach (var shown in expected)
        {
            host.Input.Tap(Key.Escape);
            host.Frames(3);
            Assert.Equal(shown, (menu.m_AboutMenu.Active, menu.m_ConfirmExit.Active));
        }
    }

    [Fact]
    public void TheDeviceFollowsWhatIsUsedAndFallsBackWhenThePadIsUnplugged()
    {
        host.StartArena();
        var touchControls = PlayerInput.instance.m_VirtualGamepad.Entity;
        void Expect(ContolsType device)
        {
            host.Frames(3);
            Assert.Equal(
                (device, device == ContolsType.Touch),
                (DisplayInput.instance.CurrentController, touchControls.Active)
            );
        }

        Expect(ContolsType.Keyboard);
        host.Input.TouchTap(Screen.Size / 2);
        Expect(ContolsType.Touch);
        host.Input.Tap(Key.D);
        Expect(ContolsType.Keyboard);
        host.Input.ConnectPad(PadKind.PlayStation);
        host.Input.Tap(PadButton.South);
        Expect(ContolsType.JoystickPS);
        // No key is pressed here: unplugging by itself has to bring the keyboard back.
        host.Input.DisconnectPad();
        Expect(ContolsType.Keyboard);
    }

    [Fact]
    public void ATextSkipsShortLinesFollowsTheLanguageAndOutlastsAnUnknownKey()
    {
        host.StartServices();
        // Fields are split at @ and the key is field 0, so language 2 of the full word row is
        // "un". The shorter word row before it must be passed over. The escaped line break is two
        // characters in the table and becomes a real one in the label.
        var table = new textDatas("test", "head@x@x\nword@short\nword@one\\ntwo@un\nlast@x@x");
        var label = host.Spawn(new Label());
        var text = label.Entity.Add(new _Sc_LoadTextlanguage { datasList = [table] });

        _Sc_OptionsToSave.instance.languageUsed = 2;
        // The keys head and last stand on the table's first and last lines, and neither replaces
        // the text: a key that is not found leaves the label as it was.
        foreach (var key in (string[])["word", "head", "last"])
            text.setText("<", key, ">");
        Assert.Equal("<un>", label.Text);

        var unseen = new Entity("Unseen") { Active = false };
        var early = unseen.Add(new Label());
        unseen.Add(new _Sc_LoadTextlanguage { datasList = [table] }).setText("word");

        _Sc_OptionsToSave.instance.languageUsed = Texts.English;
        _Sc_LocalisationMaster.instance.changeLanguage();
        Assert.Equal("<one\ntwo>", label.Text);

        // The language changed while this entity was outside the scene, so becoming active has to
        // bring its text up to date without another setText.
        Scene.Add(unseen);
        unseen.Active = true;
        Assert.Equal("one\ntwo", early.Text);
    }

    [Fact]
    public void ALanguageWithoutAFontShowsEnglishAndSaysOnceWhatToInstall()
    {
        const int Japanese = 8;
        var advice = new List<string>();
        void Note(LogLevel level, string message) => advice.Add(message);
        host.StartMainMenu();
        var label = Scene.All<_Sc_LoadTextlanguage>().First(text => text.key == "menuPlay").textToSet!;
        _Sc_OptionsToSave.instance.languageUsed = Japanese;
        // CanShow and Written are static, so the finally block takes both back; left in place they
        // would reach into later tests.
        Fonts.CanShow = language => language != "ja";
        Log.Written += Note;
        try
        {
            _Sc_LocalisationMaster.instance.changeLanguage();
        }
        finally
        {
            Log.Written -= Note;
            Fonts.CanShow = null;
        }
        Assert.Equal(Texts.Get("menuPlay", Texts.English), label.Text);
        Assert.Contains("Noto Sans CJK", Assert.Single(advice));

        // The choice is kept, and holds as soon as there is a font.
        _Sc_LocalisationMaster.instance.changeLanguage();
        Assert.Equal(Texts.Get("menuPlay", Japanese), label.Text);
    }

    [Theory]
    [InlineData(InputDevice.Pad, true)]
    [InlineData(InputDevice.Keyboard, false)]
    public void OnlyAPadInUseFeelsHitsOnOneMotorAndShotsOnTheOther(InputDevice device, bool felt)
    {
        var player = host.StartArena();
        var pad = host.Input.ConnectPad();
        // The pad is connected in both cases; this tap decides which device is in use.
        new MenuUser(host, device).Tap("Interact");

        player._sc_piloteHealth.DealDamage();
        Assert.Equal((felt, false), (pad.MotorLevel(0) > 0, pad.MotorLevel(1) > 0));

        // Lets the hit's rumble die out, since the first motor must be still when the shot is
        // measured.
        host.Seconds(2);
        host.Input.Press("Attack");
        host.Until(() => player.sc_fire.LastVolleyFrame == Time.Frame);
        Assert.Equal((false, felt), (pad.MotorLevel(0) > 0, pad.MotorLevel(1) > 0));
    }

    [Fact]
    public void FireRumblesDoNotRestartEachOther()
    {
        host.StartMainMenu();
        var pad = host.Input.ConnectPad();
        host.Frames();

        Sc_Rumble.instance.Rumble2(0.5f, 0.2f, fromBullet: true);
        Sc_Rumble.instance.Rumble2(1, 0.2f, fromBullet: true);
        Assert.Equal(0.5f, pad.MotorLevel(1));

        // The first rumble lasts 0.2 seconds, so the second call came while it ran and left the
        // level at 0.5; after 0.35 seconds a new one is accepted at full strength.
        host.Seconds(0.35f);
        Sc_Rumble.instance.Rumble2(1, 0.2f, fromBullet: true);
        Assert.Equal(1, pad.MotorLevel(1));
    }

    [Fact]
    public void TheCameraFollowsZoomsForAFightAndGivesTheBodiesBackAfterADeath()
    {
        var hub = host.StartArena();
        var camera = _Sc_camera.instance;
        host.Input.MoveMouse(Screen.Size / 2);
        Physics.Teleport(hub.Entity, new(12, 6));
        camera.startRoomCam = true;
        host.Seconds(2);
        Assert.True(Vector2.Distance(camera.Position, hub.Position) < 0.5f);
        Assert.Equal(35, camera.cameraComp.Size, 0.01f);

        var korvan = hub.Entity[PlayerLayout.Korvan][BodyLayout.Skeleton].Require<Renderer>();
        var layer = korvan.SortingLayer;
        camera.deathZoom();
        // The second zoom finds the skeleton already on the raised layer and must not take that
        // for the layer to give back, or manualStart would leave it there.
        camera.deathZoom();
        Assert.Equal(SortingLayer.GrosEffets, korvan.SortingLayer);
        camera.manualStart();
        Assert.Equal(layer, korvan.SortingLayer);
    }

    /// <summary>
    /// The rows differ in the refresh rate alone: 60 leads to tier 0, while 0, an unknown rate,
    /// leads to tier 3.
    /// </summary>
    [Theory]
    [InlineData(60, 0)]
    [InlineData(0, 3)]
    public void AnUnknownRefreshRateDoesNotCountAsAWeakMachine(int refreshRate, int tier) =>
        Assert.Equal(
            tier,
            DetectHardware.Tier(refreshRate, 45, processors: 6, videoMemory: 2048, memory: 8193, 2400, 1080)
        );

    /// <summary>
    /// The pixel matters to the mouse alone; keyboard and pad act on what the menu has selected, so
    /// the play button must be selected by itself.
    /// </summary>
    private void Confirm(InputDevice device, Vector2 pixel)
    {
        if (device == InputDevice.Mouse)
            host.Input.Click(pixel);
        else
            host.Input.Tap(device == InputDevice.Pad ? PadButton.South : Key.Enter);
        host.Frames(3);
    }
}
