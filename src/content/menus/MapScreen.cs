namespace Korvan.Content;

/// <summary>The full map: a camera over the rooms' drawings, a button in the world for each room, and a frame on the screen.</summary>
public static class MapScreen
{
    private const float ViewSize = 280;

    /// <summary>World units to a unit of the room buttons, which makes them as large as the screen's own widgets.</summary>
    private const float ButtonScale = 2 * ViewSize / 1080;

    private const int OverDrawings = 500;

    private static readonly Vector2 ValleySize = new Vector2(2800, 1440) * ButtonScale;
    private static readonly Color ValleyShade = Color.White.WithAlpha(0.5f);

    private static readonly Template RoomButton = new("Room", BuildRoomButton);

    public static void AddTo(Entity scene, Entity shortcuts)
    {
        var eye = scene.AddChild("Map camera");
        var camera = eye.Add(
            new Camera
            {
                Size = ViewSize,
                Depth = -1,
                Background = Color.Lerp(Palette.Ink, Palette.Plate, 0.6f),
                Mask = LayerMask.Of(Layers.Map),
                Enabled = false,
            }
        );
        eye.Add(new FullMapCameraPos { moveSpeed = 14, Enabled = false });

        var rooms = scene.AddChild("Map rooms");
        rooms.Layer = Layers.Map;
        rooms.Add<MapDragCatcher>();
        rooms.LocalScale = new Vector2(ButtonScale);
        rooms.Add(
            new Canvas
            {
                InWorld = true,
                PointerCamera = camera,
                SortingOrder = OverDrawings,
            }
        );

        var marker = rooms.AddImage("icons/map/player", 44).Entity;
        marker.Active = false;

        var screen = scene.AddChild("Full map").AsScreen(ScreenOrder.Menus);
        var frame = screen.AddGroup("Frame");
        frame.Entity.Active = false;
        frame.Entity.AddFrame(-4);
        var plate = frame.Entity.AddPanel(800, 104).At(Anchor.Top, 0, -6);
        var menu = screen.Add(
            new FullMapMenu
            {
                bouton = RoomButton,
                playerMarker = marker,
                pauseCanvas = shortcuts,
                biomeName = plate.AddText("", TextStyles.Title with { Size = 44 }, 700).Localised(),
                salleRoot = rooms,
                mapBackground = AddBackdrop(
                    eye,
                    "title/wheel",
                    new(ViewSize * 3),
                    Color.White.WithAlpha(0),
                    -OverDrawings
                ),
                fullMapBackground = AddBackdrop(eye, "title/night", ValleySize, ValleyShade, -OverDrawings - 1)
                    .Entity.Off(),
                backroundColo1 = Color.White.WithAlpha(0),
                backroundColo2 = Color.White.WithAlpha(0.05f),
                emptySprite = Art.Sprite("icons/map/empty"),
                defaultSprite = Art.Sprite("ui/map-room"),
                defaultSize = new Vector2(32),
                PointOfInterestSizeCoeff = 2.1f,
            }
        );

        var footer = frame.Entity.AddFooter();
        footer.AddHint(ActionType.UICancel, "mapClose", menu.CloseMap);
        footer.AddHint(ActionType.UISubmit, "mapTravel");
        footer.AddHint(ActionType.PanMap, "mapPan");
        screen.Animated(Controllers.Panel(plate, a => frame.Alpha = a, "Open", "Close"), realTime: true);
    }

    private static SpriteRenderer AddBackdrop(Entity eye, string picture, Vector2 size, Color color, int order)
    {
        var backdrop = eye.AddChild("Backdrop");
        backdrop.Layer = Layers.Map;
        return backdrop.Add(
            new SpriteRenderer
            {
                Sprite = Art.Sprite(picture),
                Size = size,
                Color = color,
                SortingLayer = SortingLayer.Ground,
                SortingOrder = order,
            }
        );
    }

    private static void BuildRoomButton(Entity root)
    {
        root.AsImage("ui/map-room");
        var ring = root.AddImage("ui/map-ring", 104).Tinted(Palette.BrassLight.WithAlpha(0.2f)).Entity;

        // A room that is revealed but not yet entered has no ring of its own, and must still show the focus.
        var focus = ring.AddImage("ui/map-ring", 104);
        focus.TakesPointer = true;
        ring.Add<MapRoomControl>().Voiced();

        Clip Look(Color color, float from, float to) =>
            new Clip().Tint(c => focus.Color = c, (0, color)).Eased(Ease.OutBack).Scale(ring, (0, from), (0.18f, to));
        var resting = Color.White.WithAlpha(0);
        var looks = Controllers
            .FollowBools("Normal", "Highlighted", "Unselected", "Pressed")
            .With("Normal", Look(resting, 0.8f, 0.8f))
            .With("Highlighted", Look(Palette.Highlight, 1.5f, 1.1f))
            .With("Unselected", Look(resting, 1, 0.8f))
            .With("Pressed", Look(Palette.Cyan, 1.1f, 0.7f));
        ring.Animated(looks, realTime: true);
        ring.Add(new OnSelectMap { _buttonAnimate = ring.Add<_Sc_ButtonPrefAnimState>() });
    }
}
