/*
 * Puts together a scene for trying out tools and prototypes by hand. Build registers the older
 * input map, makes the main camera, and then adds the older player, the prototype characters and
 * spawners, and the probes with a row of buttons to work them. The cheat screen reaches the scene
 * through Name. The parts depend little on each other, but the map goes in before the player that
 * reads it, and the main camera is handed to AddProbes so that the view can change between it and
 * a map camera.
 */
namespace Korvan.Content;

/// <summary>A small scene in which the test tools, the older controller and the prototype classes can be tried.</summary>
public static class TestScene
{
    /// <summary>
    /// The cheat screen looks this name up in Scenes.Names, so it must match the entry there
    /// exactly.
    /// </summary>
    public const string Name = "Tests";

    /// <summary>
    /// The bullet's collider is on a child so that the trigger can have the layer PlayerProj while
    /// the root, with the sprite and the bullet class, keeps its own.
    /// </summary>
    private static readonly Template Bullet = new(
        "Prototype bullet",
        root =>
        {
            root.Add(new SpriteRenderer { Sprite = Art.Sprite("fx/shot-friendly") });
            root.Add(new BaseClass_Bullet { invulTime = 0.1f });
            var trigger = root.AddChild("Trigger");
            trigger.Layer = Layers.PlayerProj;
            trigger.Add(new CircleCollider { Radius = 1, IsTrigger = true });
            trigger.Add<bulletTrigger_Player>();
        }
    );

    private static readonly Template Minikaze = new("Minikaze", root => root.AddRig("creatures/tusker", size: 0.5f));

    /// <summary>
    /// A property and not a field, so every read builds a new map. The action names are plain
    /// strings that must match those that the reader of the map asks for. Movement pairs a positive
    /// key with a negative one: D against A, W against S.
    /// </summary>
    private static InputMap OlderControls =>
        new InputMap(_Sc_inputManager.Map)
            .Bind("horizontal", Key.D, Binding.Negative(Key.A), PadAxis.LeftX)
            .Bind("vertical", Key.W, Binding.Negative(Key.S), PadAxis.LeftY)
            .Bind("aimH", PadAxis.RightX)
            .Bind("aimV", PadAxis.RightY)
            .Bind("mainAtk", MouseButton.Left, PadAxis.RightTrigger)
            .Bind("secondAtk", MouseButton.Right, PadButton.RightShoulder)
            .Bind("dash", Key.Space, PadAxis.LeftTrigger)
            .Bind("switch", Key.F, PadButton.North)
            .Bind("interact", Key.E, PadButton.South)
            .Bind("tacticalAbility", Key.Q, PadButton.LeftShoulder);

    public static void Build(Entity scene)
    {
        // The map is added before any object is made, so that it is there when the player's
        // _Sc_inputManager joins the scene.
        Input.AddMap(OlderControls);
        var camera = scene
            .AddChild("Camera")
            .Add(
                new Camera
                {
                    IsMain = true,
                    Size = 28,
                    Background = Palette.IronShade,
                }
            );
        AddOlderPlayer(scene);
        AddPrototypes(scene);
        AddProbes(scene, camera);
    }

    private static void AddOlderPlayer(Entity scene)
    {
        var root = scene.AddChild("Older player", new(0, -14));
        root.Add(new Body { Damping = 10 });
        root.Add(new _Sc_inputManager { keyboard = true, chargeTime = 0.5f });
        root.Add<_Sc_playerMovements>();
        root.Add(
            new _Sc_dash
            {
                dashSpeed = 80,
                dashTime = 0.25f,
                invulTime = 0.2f,
                cdTime = 0.6f,
                dashSpeedCurve = Curve.Smooth((0, 1), (0.5f, 0.3f)),
            }
        );
        // Two bodies hang under one root, and only the first starts with isActif set. Both exist
        // from the start, so there is something to switch to.
        AddOlderBody(root, "creatures/pilot-side", isActive: true);
        AddOlderBody(root, "creatures/korvan", isActive: false);
    }

    /// <summary>
    /// Both bodies get the same children under the same names; just the sprite and the isActif flag
    /// differ. A child added or renamed here changes for both.
    /// </summary>
    private static void AddOlderBody(Entity root, string sprite, bool isActive)
    {
        var body = root.AddChild("Body");
        body.AddChild("Circle").Add(new CircleCollider { Radius = 1.5f });
        body.AddChild("playerSprite").Add(new SpriteRenderer { Sprite = Art.Sprite(sprite) });
        var gun = body.AddChild("Gun", new(0, 3));
        gun.Add(new _Sc_aimRotation { turnSpeed = 15 });
        gun.AddChild("gunSprite", new(4, 0)).Add(new SpriteRenderer { Sprite = Art.Sprite("ui/arrow") });
        // The dash speed of 80 and cooldown of 0.6 repeat the values given to _Sc_dash on the
        // root, so tune the two places together.
        body.Add(
            new _Sc_movementsValues
            {
                PlayerSpeed = 280,
                dashSpeed = 80,
                dashCooldown = 0.6f,
            }
        );
        body.Add(new _Sc_isCharacterActif { isActif = isActive });
    }

    private static void AddPrototypes(Entity scene)
    {
        var spawner = scene.AddChild("Spawner", new(-20, 8));
        spawner.Add(new ProjSpawnerTool { bullet = Bullet });
        spawner.Add(
            new _Sc_minikazeSpawn
            {
                miniPref = Minikaze,
                cooldownSpawn = 1,
                canSpawn = true,
            }
        );
        AddCharacter<Char_Dido>(scene, "creatures/cantor", new(0, 6));
        AddCharacter<Char_Tony>(scene, "creatures/kiln", new(20, 6));
        scene.AddChild("Finder").Add<TestFindClasses>();
    }

    /// <summary>
    /// Makes a character that can be hit, for any prototype class with an empty constructor. The
    /// object is named after the type, so Char_Dido appears as "Char_Dido".
    /// </summary>
    private static void AddCharacter<T>(Entity scene, string sheet, Vector2 position)
        where T : Char_BaseClass, new()
    {
        var character = scene.AddChild(typeof(T).Name, position);
        character.Layer = Layers.EnemyTrigger;
        character.AddRig(sheet);
        character.Add(new CircleCollider { Radius = 3, IsTrigger = true });
        character.Add<T>();
        character.Add<FoeStatus>();
        // One set of movement values is kept and handed to both chips below, so they work on the
        // same numbers and not on copies of their own.
        var speeds = character.Add<Sc_MovementValues>();
        character.Add(new PuceSpeed { sc_MovementValues = speeds });
        character.Add(new PuceDashSpeed { sc_MovementValues = speeds });
        // The health component is added while the chip is being built, so the chip holds the very
        // one that sits on this character.
        character.Add(new PuceVie { healthPlayer = character.Add<Health_Player>() });
    }

    private static void AddProbes(Entity scene, Camera camera)
    {
        var probes = scene.AddChild("Probes");
        probes.Add<_Sc_DebugFrameRate>();
        probes.Add<_Sc_FpsDisplay>();
        probes.Add<_Sc_frameRateLocker>();
        probes.Add<DebugMouse>();
        // The scene is reached from play, where the buttons' own bindings are off.
        probes.Add(new _Sc_ForceMapCategoryActive { maps = [InputMaps.Menu] });
        // The probes are kept in variables because the buttons further down call them directly.
        var flood = probes.Add<_Sc_PerfKiller>();
        var collector = probes.Add<_Sc_ManualGarbageCollector>();
        var resolution = probes.Add(
            new _Sc_DebugSetResolution { resolutionTable = [new(1280, 720), new(1600, 900), new(1920, 1080)] }
        );
        // Looks for a probe before adding one, so that a second does not run beside one that is
        // already there.
        if (Scene.Find<_Sc_DebugMappingActions>() == null)
            scene.AddChild("Action probe").Add<_Sc_DebugMappingActions>();

        var screen = scene.AddChild("Buttons").AsScreen();
        var mapCamera = scene.AddChild("Map camera").Add(new Camera { Size = 60, Background = Palette.Ink });
        // The main camera comes first in the list and the map camera second. Each room button is
        // made from a template with an empty image and an OnSelectMap.
        var mapView = screen.Add(
            new TestSeeCam
            {
                cameras = [camera, mapCamera],
                bouton = new("Room", room => room.AsImage(null).Entity.Add<OnSelectMap>()),
            }
        );
        var row = screen.AddRow().At(Anchor.Top, 0, -60);
        row.AddButton("Main menu", () => SceneLoader.instance.LoadMenu(), 320);
        row.AddButton("Collect", collector.CollectGarbage, 320);
        // Flips the flag at each press, so the same button starts and stops the flood.
        row.AddButton("Flood log", () => flood.usePerfKill = !flood.usePerfKill, 320);
        // Passes the opposite of the map camera's present state, so the button stays right even if
        // something else has switched that camera.
        row.AddButton("Map camera", () => mapView.Activation(!mapCamera.Enabled), 320);
        row.AddButton(
            "Next size",
            () =>
            {
                // Steps to the next size and wraps round: with three sizes, index 2 becomes (2 +
                // 1) % 3 = 0. The index must change first, since the two calls after it take no
                // argument and work from the component's own state.
                resolution.currentResolution = (resolution.currentResolution + 1) % resolution.resolutionTable.Count;
                resolution.SaveNewResolution();
                resolution.manualStart();
            },
            320
        );
        screen.Add(
            new _Sc_DebugButtonNavigation { debugPosition = screen.AddImage("ui/handle", 20).At(Anchor.TopLeft).Entity }
        );
    }
}
