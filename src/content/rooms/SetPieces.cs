namespace Korvan.Content;

/// <summary>What the special rooms are put together from. Pictures are named from the folder "rooms".</summary>
public static class SetPieces
{
    private const float FootDepth = 3.6f;
    private const float SignIcon = 54;

    /// <summary>Adds the root of a set piece, on the map's marker for it.</summary>
    public static Entity AddSetPiece(this Room room, string name) =>
        room.Entity.AddChild(name, room.Plan[Marker.SetPiece][0]);

    /// <summary>A rig that stands on the floor, and whose loose parts idle.</summary>
    public static RigData Look(string picture) => new($"rooms/{picture}", Motion.Grounded);

    /// <summary>A clip that stands still, without some of the rig's parts.</summary>
    public static RigClip Resting(string name, params string[] hidden) =>
        new RigClip(name, Move.Still, 1).Without(hidden);

    /// <summary>Hides parts for the length of a clip.</summary>
    public static RigClip Without(this RigClip clip, params string[] parts) =>
        parts.Aggregate(clip, (faded, part) => faded.Fade(part, (0, 0), (1, 0)));

    /// <summary>Draws light in for a time, after which the effect goes on with its burst.</summary>
    public static Entity BuildUp(this Entity fx, Color color, float size, float seconds, Action<Entity> burst) =>
        fx.Charge(color, size, seconds).Shifted(burst, delay: seconds);

    /// <summary>Whether the room's fight has yet to be started.</summary>
    public static bool IsUntried(this Room room) =>
        room.Fight is { hasBeenlaunched: false, fightIsOver: false } && !Pause.instance.inCombat;

    /// <summary>Appends a ring that is inlaid in the floor.</summary>
    public static void AddFloorSeal(this Entity root, string kind) =>
        root.AddChild("Seal")
            .Add(
                new SpriteRenderer
                {
                    Sprite = Art.Sprite($"rooms/seal-{kind}"),
                    SortingLayer = SortingLayer.Floor,
                    SortingOrder = 22,
                }
            );

    /// <summary>Appends a solid figure in a pool of light. Its rig and its animator are on the object returned.</summary>
    public static Entity AddFigure(
        this Entity root,
        RigData look,
        float width,
        Color light,
        AnimatorController? states = null
    )
    {
        var figure = root.AddChild("Figure");
        figure.AddChild("Foot", new(0, FootDepth / 2)).AsBarrier(new(width, FootDepth));
        figure.Shadow(width * 1.4f).Glow(light.WithAlpha(0.35f), width * 2.4f, SortingLayer.Ground);
        figure
            .AddChild("Light", new(0, 3))
            .Add(
                new Light
                {
                    Color = light,
                    Intensity = 0.45f,
                    Radius = 12 + width,
                }
            );
        var rig = figure.AddRig(look);
        rig.Renderer.Veil = Veils.Prop;
        var picture = rig.LocalBounds;
        figure.AddChild(RoomSolids.Lee(new(picture.Min with { Y = 0 }, picture.Max)));
        InSight.MarkLandmark(rig);
        figure.Animated(states);
        return figure;
    }

    /// <summary>Follows the driver's bools, from a state of its own in which the machine stands until one is raised.</summary>
    public static T DrivenBy<T>(this Entity figure, T driver, string? waiting = null)
        where T : StateDriver
    {
        var animator = figure.Get<Animator>() ?? figure.Add<Animator>();
        animator.Controller = Controllers.FollowBools(
            waiting == null ? [.. driver.Parameters] : [waiting, .. driver.Parameters]
        );
        return figure.Add(driver);
    }

    /// <summary>Appends the trigger at which the player uses a figure of that width, from any side.</summary>
    public static T AddTerminal<T>(this Entity root, T rules, float width, Vector2 place = default)
        where T : Component =>
        root.AddChild("Terminal", place).AsZone(Rect.Around(new(0, 1.5f), new(width + 4, 9))).Add(rules);

    /// <summary>Appends a low stand for an item at the same place. It can be walked over.</summary>
    public static Entity AddPedestal(this Entity root, Vector2 place = default, string picture = "pedestal") =>
        root.AddPedestal(place, Look(picture));

    /// <inheritdoc cref="AddPedestal(Entity, Vector2, string)"/>
    public static Entity AddPedestal(this Entity root, Vector2 place, RigData look)
    {
        var pedestal = root.AddChild("Pedestal", place);
        pedestal.AddRig(look).Renderer.SortingLayer = SortingLayer.Background;
        return pedestal;
    }

    /// <summary>Appends the shared item spawner.</summary>
    public static _Sc_spawnObject_S103 AddItemSpawner(this Entity root, Vector2 place, params Offer[] offers) =>
        root.AddChild("Item spawner", place).WithEntries<_Sc_objectSpawned_S103>(offers).Add<_Sc_spawnObject_S103>();

    /// <summary>Appends a child for each offer.</summary>
    public static Entity WithEntries<TEntry>(this Entity spawner, params Offer[] offers)
        where TEntry : ItemEntry, new()
    {
        foreach (var (kind, template, weight) in offers)
            spawner
                .AddChild(kind)
                .Add(
                    new TEntry
                    {
                        objectToSpawn = template,
                        objectName = kind,
                        objectWeight = weight,
                    }
                );
        return spawner;
    }

    /// <summary>Appends a sign that says what the room asks and what it offers, in icons and in a line of text.</summary>
    /// <param name="asks">Names from the folder "icons", as are <paramref name="offers"/>.</param>
    /// <param name="shown">Whether the offer still stands.</param>
    public static Entity AddSign(
        this Entity root,
        Vector2 place,
        string key,
        string[] asks,
        string[] offers,
        Func<bool>? shown = null
    )
    {
        var sign = root.AddChild("Sign", place).AsWorldCanvas();
        sign.Require<Canvas>().SortingLayer = SortingLayer.Readouts;
        var group = sign.AddGroup();
        var board = group.Entity.AddColumn(4).GivingWay(Manners.Label);
        string[] arrow = asks.Length > 0 ? ["rooms/gives"] : [];
        string[] icons = [.. asks, .. arrow, .. offers];
        var plate = board.AddPlate(icons.Length * SignIcon + 36, SignIcon + 20);
        foreach (var (index, icon) in icons.Index())
            plate.AddImage($"icons/{icon}", SignIcon).At((index - (icons.Length - 1) / 2f) * SignIcon, 0);
        board.AddLocalised(key, (TextStyles.Button with { Size = 26 }).Outlined());
        sign.Add(new ShownWhile(group, () => !Combat.IsOn && shown?.Invoke() != false));
        return sign;
    }
}
