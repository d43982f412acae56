namespace Korvan.Game;

/// <summary>Chooses a room's icon on the map, from its kind or from the best thing lying in it, and tints its floor.</summary>
public sealed class _Sc_MiniMapIconDisplay : Component
{
    public const int HealthPack = 0;
    public const int EnergyPack = 1;
    private const int FloorOrder = 1;

    public bool isMarchand;
    public bool isBoss;
    public bool isStart;
    public bool isSalleSpe;
    public bool isRewardRoom;
    public readonly List<SpriteRenderer> mapSprites = [];

    public int energyCount;
    public int heartCount;

    /// <summary>The room has been discovered.</summary>
    public bool canShowItems;

    private int chestCount;
    private int PowerUpCount;
    private bool hasAnOpenChest;
    private Entity? spriteMap;
    private Entity? spriteChild;
    private Color spriteMapColor = new(0, 0, 1);
    private Color spriteMapColorActive = new(0, 1, 1);
    private bool hasLookedForDrawing;

    /// <summary>The icon last shown, if any.</summary>
    public MapIcon? Icon { get; private set; }

    public void countItems()
    {
        FindDrawing();
        if (!canShowItems)
            spriteChild?.Active = false;
        else if (!(isMarchand || isBoss || isStart || isSalleSpe || hasAnOpenChest))
            Show(BestItem());
    }

    public void checkStart() => Discover(isStart, MapIcon.Start);

    public void checkSalleSpe() => Discover(isSalleSpe, MapIcon.Special);

    public void checkBoss() => Discover(isBoss && canShowItems, MapIcon.Boss);

    public void checkMarchand() => Discover(isMarchand && canShowItems, MapIcon.Shop);

    public void setSpriteMapColor(bool active)
    {
        FindDrawing();
        foreach (var floor in mapSprites)
            floor.Color = active ? spriteMapColorActive : spriteMapColor;
    }

    public void changeChestSprite()
    {
        if (isSalleSpe)
            return;
        hasAnOpenChest = true;
        Show(MapIcon.OpenedChest);
    }

    public void removePickUp(int type)
    {
        if (type == HealthPack)
            heartCount--;
        else if (type == EnergyPack)
            energyCount--;
        countItems();
    }

    protected override void OnStart()
    {
        FindDrawing();
        checkStart();
        checkBoss();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag is Tags.Pickup or Tags.PsymPickUp)
            CountPack(other.Entity);
        else
            CountItem(other.Entity, 1);
    }

    protected override void OnTriggerExit(Collider other) => CountItem(other.Entity, -1);

    private MapIcon BestItem() =>
        chestCount > 0 ? MapIcon.Chest
        : heartCount > 0 ? MapIcon.Health
        : PowerUpCount > 0 ? MapIcon.PowerUp
        : energyCount > 0 ? MapIcon.Energy
        : MapIcon.Empty;

    /// <summary>A pack is counted by the first room that meets it, and tells that room when it is gone.</summary>
    private void CountPack(Entity item)
    {
        if (item.GetInParents<_Sc_HealthPack>() is { } health && health._minimapdisplay == null)
        {
            health._minimapdisplay = this;
            heartCount++;
        }
        else if (item.GetInParents<_Sc_energiePack>() is { } energy && energy._minimapdisplay == null)
        {
            energy._minimapdisplay = this;
            energyCount++;
        }
        countItems();
    }

    private void CountItem(Entity item, int change)
    {
        if (item.Tag == Tags.Chest)
            chestCount += change;
        else if (item.Tag is Tags.TacticalAbilityObject or Tags.PuceObject or Tags.WeaponObject or Tags.KeyPickUp)
            PowerUpCount += change;
        else
            return;
        countItems();
    }

    private void Discover(bool applies, MapIcon icon)
    {
        if (!applies)
            return;
        canShowItems = true;
        Show(icon);
    }

    private void Show(MapIcon icon)
    {
        FindDrawing();
        Icon = icon;
        if (spriteChild == null || !_Sc_pictoMapHolder.Exists)
            return;
        var entry = _Sc_pictoMapHolder.instance[icon];
        spriteChild.Active = true;
        spriteChild.LocalScale = entry.scale;
        spriteChild.Require<SpriteRenderer>().Sprite = entry.Icon;
    }

    /// <summary>Runs at the first need, since the map can reveal a room that has not started yet.</summary>
    private void FindDrawing()
    {
        if (hasLookedForDrawing || isRewardRoom)
            return;
        hasLookedForDrawing = true;
        if (_Sc_colorHolder.Exists)
        {
            spriteMapColor = _Sc_colorHolder.instance.colorHolder_spriteMapColor;
            spriteMapColorActive = _Sc_colorHolder.instance.colorHolder_spriteMapColorActive;
        }
        spriteMap = Entity.Parent?.GetInChildren<SendToMapList>(includeInactive: true)?.Entity;
        if (spriteMap == null)
            return;

        spriteChild = spriteMap[MapDrawingLayout.Icon];
        spriteMap[MapDrawingLayout.Floor].GetAllInChildren(includeInactive: true, mapSprites);
        foreach (var floor in mapSprites)
            floor.SortingOrder = FloorOrder;
        setSpriteMapColor(false);
    }
}
