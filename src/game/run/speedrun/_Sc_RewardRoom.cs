namespace Korvan.Game;

/// <summary>Loads the biome's reward room, which stands apart from the dungeon.</summary>
public sealed class _Sc_RewardRoom : Singleton<_Sc_RewardRoom>
{
    private const float JudgementDelay = 1.5f;

    public Entity m_Root = null!;

    /// <summary>The addresses of the rooms' templates, by biome.</summary>
    public string[] m_RewardRooms = [];

    private int? loadedBiome;

    public _Sc_RewardRoomRefs? m_Room { get; private set; }

    /// <summary>Where the lift lands; the player lands at its first child.</summary>
    public Entity? Landing => m_Room?.Entity[0];

    public void LoadRewardRoom(Action OnGenerate)
    {
        if (SceneLoader.InTutorial || _Sc_roundManager.currentBiome == _Sc_roundManager.LastBiome)
        {
            OnGenerate();
            return;
        }
        Resources.LoadLater<Template>(
            m_RewardRooms[_Sc_roundManager.currentBiome],
            room =>
            {
                if (IsDestroyed)
                    return;
                RoomLoaded(room);
                OnGenerate();
            }
        );
    }

    /// <summary>Shortly has the gates and the chests judge the times stamped for this biome.</summary>
    public void sendTime()
    {
        if (m_Room is not { } room)
            return;
        RunAfter(
            JudgementDelay,
            () =>
            {
                room.bossDoor.checkChono(_Sc_roundManager.currentBiome);
                room.biomeDoor.checkChono(_Sc_roundManager.currentBiome);
                room.PlaceChests();
            }
        );
    }

    public void FillPedestals()
    {
        m_Room?._spawnRewardBoss.ManualStart();
        m_Room?._spawnRewardBiome.ManualStart();
    }

    /// <summary>Readies the room for a new run in this scene. A later biome's room, with its goals, makes way for the first's.</summary>
    public void ResetRoom()
    {
        foreach (var lift in Scene.All<_Sc_speedrunAscenseur>())
            lift.ascenseurParent.Destroy();
        m_Room?.bossDoor.ResetDoor();
        m_Room?.biomeDoor.ResetDoor();
        m_Room?.RemoveChests();
        if (loadedBiome == _Sc_roundManager.currentBiome)
            return;

        m_Room?.Entity.Destroy();
        m_Room = null;
        LoadRewardRoom(() => { });
    }

    private void RoomLoaded(Template? room)
    {
        m_Room = room?.Spawn(m_Root).Require<_Sc_RewardRoomRefs>();
        loadedBiome = _Sc_roundManager.currentBiome;
        FillPedestals();
    }
}
