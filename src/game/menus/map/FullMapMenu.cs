namespace Korvan.Game;

/// <summary>The full map: a button for each known room, over a second camera's view of the rooms' drawings.</summary>
public sealed class FullMapMenu : Singleton<FullMapMenu>
{
    private const float DepthBelowMap = -2;

    private static readonly Wait Closing = Wait.Real(0.5f);

    /// <summary>A room's button: the image on the root, and the control as child 0.</summary>
    public Template bouton = null!;
    public Entity playerMarker = null!;
    public Entity pauseCanvas = null!;
    public _Sc_LoadTextlanguage biomeName = null!;
    public Entity salleRoot = null!;
    public SpriteRenderer mapBackground = null!;
    public Color backroundColo1 = Color.Black;
    public Color backroundColo2 = new(0, 0, 1);
    public Entity? fullMapBackground;

    /// <summary>The room sprite that means an ordinary room, whose button shows <see cref="defaultSprite"/>.</summary>
    public Sprite? emptySprite;
    public Sprite? defaultSprite;
    public Vector2 defaultSize;
    public float PointOfInterestSizeCoeff = 1.3f;

    public bool canBeOpen = true;
    public int lastSelectedGo;

    // The same index is the same room in all three.
    public readonly List<Entity> spriteList = [];
    public readonly List<Vector2> posList = [];
    public readonly List<Entity> goList = [];

    private bool canBeClose = true;

    private Camera gameCamera = null!;
    private Camera mapCamera = null!;

    public void getRefs()
    {
        Verification();
        gameCamera.Enabled = true;
        mapCamera.Enabled = false;
    }

    public void Verification()
    {
        gameCamera = _Sc_camera.instance.cameraComp;
        mapCamera = FullMapCameraPos.instance.Require<Camera>();
    }

    public void Activation(bool active)
    {
        pauseCanvas.Active = !active;
        if (active && canBeOpen)
            Open();
        else if (!active && canBeOpen)
            mapCamera.Enabled = false;
        if (!active && canBeClose)
            Close();
    }

    public void AddSprite(Entity sprite, bool fromS301)
    {
        if (spriteList.Contains(sprite))
            return;
        spriteList.Add(sprite);
        posList.Add(sprite.Position);
        if (fromS301)
            SourceOf(sprite).isS301Discovered = true;
    }

    public void clearSprites()
    {
        // A new run in the same scene must not find the old dungeon's buttons.
        goList.ForEach(button => button.Destroy());
        spriteList.Clear();
        posList.Clear();
        goList.Clear();
    }

    public void CloseMap() => Pause.instance.ResumeGame();

    public void getlastButton(Entity button)
    {
        if (goList.IndexOf(button) is >= 0 and var index)
            lastSelectedGo = index;
    }

    public void setButtonsNavigation(bool goPad)
    {
        foreach (var button in goList)
            button[0].Require<Selectable>().Navigation = goPad ? Navigation.Automatic : Navigation.None;
    }

    public void setSelectedButton(bool isNull)
    {
        Log.Info("SetSelectedButton");
        if (isNull)
            Pause.instance.setEventSystemCurrentSelected(control: null);
    }

    private static SendToMapList SourceOf(Entity sprite) => sprite.Parent!.Require<SendToMapList>();

    private void Open()
    {
        mapCamera.Enabled = true;
        fullMapBackground?.Active = true;
        mapBackground.Color = backroundColo2;
        hideOtherUI(true);
        gameCamera.Depth = DepthBelowMap;
        canBeOpen = false;
        Pause.instance.corouOpenMap();
        RunAfter(Wait.Frame, setCanBeClose);
        Entity[0].Active = playerMarker.Active = true;
        setBiomeName();

        cleanLists();
        for (var room = 0; room < spriteList.Count; room++)
            ShowButton(room);
        playerMarker.Position = Sc_Cerveau.instance.Position;
        playerMarker.SiblingIndex = salleRoot.ChildCount - 1;
        SelectNearestRoom();
        OpenAnim();
    }

    private void setBiomeName()
    {
        if (_Sc_roundManager.currentBiome is >= 0 and <= _Sc_roundManager.LastBiome and var biome)
            biomeName.setText($"nameBiome{biome + 1}");
    }

    /// <summary>Forgets the rooms that have been destroyed.</summary>
    private void cleanLists()
    {
        for (var room = spriteList.Count - 1; room >= 0; room--)
        {
            if (spriteList[room] != null)
                continue;
            spriteList.RemoveAt(room);
            posList.RemoveAt(room);
            if (room >= goList.Count)
                continue;
            goList[room].Destroy();
            goList.RemoveAt(room);
        }
    }

    private void ShowButton(int room)
    {
        var sprite = spriteList[room];
        if (room == goList.Count)
        {
            goList.Add(bouton.Spawn(salleRoot));
            goList[room].Name = $"Salle {sprite.Name}";
        }
        var button = goList[room];
        button.Active = true;
        button.Position = posList[room];

        var control = button[0].Require<OnSelectMap>();
        control.Pos = SourceOf(sprite).Entity[MapDrawingLayout.Landing].Position;
        control.PlayerGo = Sc_Cerveau.instance.Entity;
        control.isS301Discovered = SourceOf(sprite).isS301Discovered;
        control.setButtonMap();

        var drawing = sprite.Require<SpriteRenderer>();
        var icon = drawing.Sprite == emptySprite ? null : drawing.Sprite;
        button.Require<Image>().Sprite = icon ?? defaultSprite;
        button.UiRect.Size =
            icon == null ? defaultSize : icon.Size * (PointOfInterestSizeCoeff * defaultSize.Y / icon.Size.Y);
        drawing.Color = Color.White.WithAlpha(0);
    }

    private void SelectNearestRoom()
    {
        if (goList.Count == 0)
            return;
        var distList = posList.ConvertAll(position => Vector2.Distance(position, Sc_Cerveau.instance.Position));
        lastSelectedGo = distList.LastIndexOf(distList.Min());
        var control = goList[lastSelectedGo][0];
        Pause.instance.setEventSystemCurrentSelected(control);
        FullMapCameraPos.instance.moveToNewdestination(posList[lastSelectedGo]);
        control.Require<_Sc_ButtonPrefAnimState>().SetSate(_Sc_ButtonPrefAnimState.Highlighted);
    }

    private void Close()
    {
        fullMapBackground?.Active = false;
        CloseAnim();
        gameCamera.Depth = 0;
        Run(closeMap());
    }

    private IEnumerator<Wait> closeMap()
    {
        yield return Closing;
        resetAnim();
        Entity[0].Active = playerMarker.Active = false;
        goList.ForEach(button => button.Active = false);
        Pause.instance.disableFullMapComponents();
        mapBackground.Color = backroundColo1;
        hideOtherUI(false);
        Pause.instance.corouCloseMap();
        yield return Wait.Frame;
        canBeOpen = true;
    }

    private void OpenAnim() => SetLook(open: true, close: false);

    private void CloseAnim() => SetLook(open: false, close: true);

    private void resetAnim() => SetLook(open: false, close: false);

    private void SetLook(bool open, bool close)
    {
        var myAnimator = Require<Animator>();
        myAnimator.SetBool("Open", open);
        myAnimator.SetBool("Close", close);
    }

    private void hideOtherUI(bool activate)
    {
        // A menu that opened while the map was closing keeps the HUD out of its way.
        if (activate || !Pause.instance.inAMenu)
            HudCover.instance.Show(!activate);
        _Sc_DisplayInputs.instance.exteriorFade(!activate);
        foreach (var sprite in spriteList)
            if (sprite != null)
                sprite.Require<SpriteRenderer>().Color = Color.White;
    }

    private void setCanBeClose() => canBeClose = true;
}
