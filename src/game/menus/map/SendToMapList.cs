namespace Korvan.Game;

/// <summary>Puts a room on the full map. Its child 0 is the room's icon.</summary>
public sealed class SendToMapList : Component
{
    private const int PlaceInRoom = 1;

    private static readonly Wait BeforeReveal = Wait.Real(2.2f);
    private static readonly Wait Blink = Wait.Real(0.25f);

    public bool activateAtStart;
    public bool isRewardRoom;

    /// <summary>The room controller that this moves under when it starts; null when it was built there.</summary>
    public Entity? enemiesTransform;

    /// <summary>Revealed by the map terminal, and not entered since.</summary>
    public bool isS301Discovered;

    private _Sc_MiniMapIconDisplay? _sc_miniMapIconDisplay;

    public void sendToMap(bool fromS301)
    {
        FullMapMenu.instance.AddSprite(Entity[MapDrawingLayout.Icon], fromS301);
        if (_sc_miniMapIconDisplay != null)
        {
            _sc_miniMapIconDisplay.canShowItems = true;
            _sc_miniMapIconDisplay.countItems();
            _sc_miniMapIconDisplay.checkMarchand();
            _sc_miniMapIconDisplay.checkBoss();
            _sc_miniMapIconDisplay.checkSalleSpe();
        }
        if (fromS301)
            Run(S301Corou());
    }

    protected override void OnCreated()
    {
        if (!isRewardRoom)
            _sc_miniMapIconDisplay = Entity.Parent?[RoomLayout.DoorSet].Get<_Sc_MiniMapIconDisplay>();
    }

    protected override void OnStart()
    {
        if (enemiesTransform == null)
            return;
        Entity.SetParent(enemiesTransform);
        Entity.SiblingIndex = PlaceInRoom;
    }

    private IEnumerator<Wait> S301Corou()
    {
        ShowGround(false);
        yield return BeforeReveal;
        yield return Blink;
        ShowGround(true);
        yield return Blink;
        ShowGround(false);
        yield return Blink;
        ShowGround(true);
    }

    private void ShowGround(bool shown)
    {
        foreach (var child in Entity.Children)
            if (child.Tag == Tags.GroundMap)
                child.Active = shown;
    }
}
