namespace Korvan.Game;

/// <summary>The doors of one room, which its trigger collects. A door between two rooms is in both sets.</summary>
public sealed class _Sc_DoorSystem : Component
{
    public readonly List<Entity> doorList = [];

    private readonly List<_Sc_LightIntensityCurve> lightList = [];

    private IEnumerable<_Sc_doorResize> Doors =>
        doorList.Where(door => door != null).Select(door => door.Get<_Sc_doorResize>()).OfType<_Sc_doorResize>();

    /// <summary>Closes every door.</summary>
    public void SetDoorActive()
    {
        foreach (var door in Doors)
            door.SetClosed(true);
    }

    /// <summary>Opens every door.</summary>
    /// <param name="fromTriggerSalle">Also show the boss room on the map, if one of them leads there.</param>
    public void SetDoorInactive(bool fromTriggerSalle)
    {
        var bossRoom = _Sc_roundManager.instance._BossRoomScript;
        foreach (var door in Doors)
        {
            if (fromTriggerSalle && door.isBossDoor && bossRoom != null)
                bossRoom.forceShowMiniMap();
            door.SetClosed(false);
        }
    }

    public void ActivatePasserelles()
    {
        foreach (var door in Doors)
            door.callPasserelle();
    }

    public void ActivateMapLayerObjects()
    {
        foreach (var door in Doors)
            door.Entity[DoorLayout.MapHolder].Active = true;
    }

    public void Doorculling(bool display)
    {
        foreach (var door in Doors)
            door.Entity[DoorLayout.Culling].Get<_Sc_doorCulling>()?.setCulling(display, this);
    }

    public void flashLights()
    {
        foreach (var light in lightList)
            if (light != null)
                light.launchIntensityAnimation();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        switch (other.Entity.Tag)
        {
            case Tags.Door:
                Register(other.Entity.Parent!);
                break;
            case Tags.SecretPassage:
                ClaimSecretWall(other.Entity.Parent![0].Require<_Sc_destroyWall>());
                break;
            case Tags.PlayerLowerCase:
                Entity.Parent![RoomLayout.MapDrawing].Active = true;
                break;
        }
    }

    private void Register(Entity door)
    {
        if (doorList.Contains(door))
            return;
        doorList.Add(door);
        if (door.Find(DoorLayout.FirstLightCurve)?.Get<_Sc_LightIntensityCurve>() is { } light)
            lightList.Add(light);
        SetDoorActive();
    }

    private void ClaimSecretWall(_Sc_destroyWall wall)
    {
        var culling = Entity.Parent!.Parent![TileLayout.Culling];
        if (culling.Get<_Sc_CullingRoom>() is { isSecret: true })
            wall.addTarget(culling);
    }
}
