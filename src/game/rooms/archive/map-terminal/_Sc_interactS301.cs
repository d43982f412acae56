namespace Korvan.Game;

/// <summary>The terminal that puts every room on the map, and then opens it.</summary>
public sealed class _Sc_interactS301 : SetPiece
{
    private const int RevealedOrder = 2;

    public Animator ldoAnimator = null!;

    /// <summary>The cover, which the activation takes off.</summary>
    public Entity skeletonChild2 = null!;
    public Entity fxParent = null!;

    /// <summary>Solid once the terminal has unfolded.</summary>
    public Collider collActive = null!;
    public Color ColorMap = new(0, 0, 1);
    public _Sc_audioEvent? startSound;
    public _Sc_audioEvent? endSound;

    private static List<_Sc_TriggerSalleEnemies> salleList => Scene.All<_Sc_TriggerSalleEnemies>();

    public override void Interact()
    {
        if (TryBeginUse())
            Run(activationCorou());
    }

    protected override void OnStart() => collActive.Enabled = false;

    private static void OpenMap()
    {
        var pause = Pause.instance;
        if (pause.inAMenu)
            return;
        pause.MapPause();
        if (pause.inAMenu)
            PlayerInput.instance.RegisterUndo(pause.ResumeGame);
    }

    private IEnumerator<Wait> activationCorou()
    {
        startSound.PlayAt(Position);
        skeletonChild2.Active = false;
        ldoAnimator.SetBool("activation", true);
        Quake.Rumble(1.4f, 0.5f);
        Effects.Play(EffectTags.S301Fx, fxParent.Position);
        yield return Wait.Seconds(1.5f);
        Quake.Rumble(1, 0.75f);
        collActive.Enabled = true;
        endSound.PlayAt(Position);
        yield return Wait.Seconds(0.25f);
        endSound.PlayAt(Position);

        // The start room is entered without its state ever changing.
        foreach (var room in salleList)
            if (room is { salleState: _Sc_TriggerSalleEnemies.Unvisited, canCollidePlayer: true, IsWalledUp: false })
                Reveal(room.Entity[RoomLayout.MapDrawing]);
        yield return Wait.Seconds(1.35f);
        OpenMap();
    }

    private void Reveal(Entity drawing)
    {
        drawing.Get<SendToMapList>()?.sendToMap(fromS301: true);
        var floor = drawing[MapDrawingLayout.Floor];
        Show(floor);
        foreach (var patch in floor.Children)
            if (patch.Tag == Tags.GroundMap)
                Show(patch);
    }

    private void Show(Entity piece)
    {
        piece.Active = true;
        var picture = piece.Require<SpriteRenderer>();
        (picture.Color, picture.SortingOrder) = (ColorMap, RevealedOrder);
    }
}
