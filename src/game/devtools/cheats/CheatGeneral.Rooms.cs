/*
 * Lets the tester jump between rooms, and in the tutorial also brings the player's progress into
 * line with the room reached. A loaded scene clears the old targets through ForgetRooms, and
 * ListRooms fills the buttons again once the dungeon is generated. A click goes through
 * ChangeRoom, which teleports directly in a normal run and calls SetTutorialRoom in the tutorial.
 * The methods share m_Rooms, whose order gives buttons and rooms their numbers, and m_RoomIndex,
 * the current tutorial room.
 */
namespace Korvan.Game;

public sealed partial class CheatGeneral
{
    private const int LastBiomeWithReward = 2;

    // The last tutorial room before the player has each thing.
    private const int GunRoom = 2;
    private const int AbilityRoom = 3;
    private const int EnergyRoom = 5;
    private const int ChipRoom = 7;

    /// <summary>
    /// The first objective of each tutorial room, by room number: room 3 starts at objective 6.
    /// Rooms 7 and 8 share objective 18, and 10 and 11 share 23, so m_TutorialObjectives needs at
    /// least 24 entries.
    /// </summary>
    private static readonly int[] m_RoomStartObjective = [0, 1, 3, 6, 9, 11, 15, 18, 18, 21, 23, 23];

    public Button m_ButtonGoToBossRoom = null!;
    public Button m_ButtonGoToShopRoom = null!;
    public Button m_ButtonGoToRewardRoom = null!;
    public Entity m_RoomRoot = null!;
    public _Sc_tacticalAbility m_GrenadeAbility = null!;
    public IReadOnlyList<OnBoardingObjectiveData> m_TutorialObjectives = [];
    /// <summary>
    /// Added to a button's index in the tutorial only: with an offset of 1, button 2 leads to room
    /// 3.
    /// </summary>
    public int m_DropdownOffsetIndex;

    private Entity? BossRoom;
    private Entity? ShopRoom;
    private Entity? RewardRoom;
    private List<DungeonTile> m_Rooms = [];
    private int m_RoomIndex;

    /// <summary>
    /// Searched once, on first use, and then kept. Inactive buttons must be included, since hiding
    /// a room's button makes it inactive.
    /// </summary>
    public List<Button> m_RoomButton => field ??= m_RoomRoot.GetAllInChildren<Button>(includeInactive: true);

    /// <summary>
    /// Stores the target and enables the button in one step, so the button can be pressed only
    /// while there is somewhere to go.
    /// </summary>
    public void SetBossRoom(Entity? point) => m_ButtonGoToBossRoom.Interactable = (BossRoom = point) != null;

    public void SetShopRoom(Entity? point) => m_ButtonGoToShopRoom.Interactable = (ShopRoom = point) != null;

    public void SetRewardRoom(Entity? point) => m_ButtonGoToRewardRoom.Interactable = (RewardRoom = point) != null;

    public void ChangeRoom(int index)
    {
        if (!_Sc_roundManager.InTutorial)
        {
            GrantAndHide(hub => Physics.Teleport(hub.Entity, m_Rooms[index].Placement.Bounds.Centre));
        }
        else if (index + m_DropdownOffsetIndex != m_RoomIndex)
        {
            // Set before the jump, because SetTutorialRoom takes its room from this field.
            m_RoomIndex = index + m_DropdownOffsetIndex;
            GrantAndHide(SetTutorialRoom);
        }
    }

    private void BindJumps()
    {
        void Jump(Sc_Cerveau hub, Entity? point)
        {
            if (point != null)
                Physics.Teleport(hub.Entity, point.Position);
        }
        // The lambda reads BossRoom when clicked, not when bound, so a target set later is still
        // used.
        Bind(m_ButtonGoToBossRoom, hub => Jump(hub, BossRoom));
        Bind(m_ButtonGoToShopRoom, hub => Jump(hub, ShopRoom));
        Bind(m_ButtonGoToRewardRoom, hub => Jump(hub, RewardRoom));
        foreach (var (index, button) in m_RoomButton.Index())
            Bind(button, _ => ChangeRoom(index));
    }

    private void ForgetRooms(string scene)
    {
        SetBossRoom(point: null);
        SetShopRoom(point: null);
        SetRewardRoom(point: null);
        HideRoomButtons(m_RoomButton.Count);
        if (DebugInfo.Exists)
            DebugInfo.instance.tRoom.Text = "";
    }

    private void ListRooms()
    {
        // Ordinal order compares character by character, so "Room10" comes before "Room2". The
        // tutorial's tile names must sort in lesson order, or the objective table no longer fits.
        m_Rooms = [.. Scene.All<DungeonTile>().OrderBy(tile => tile.Entity.Name, StringComparer.Ordinal)];
        m_RoomIndex = 0;
        foreach (var (index, button) in m_RoomButton.Index())
        {
            // Spare buttons are hidden and their text emptied: with 12 rooms, the button at index
            // 12 and those after it go.
            button.Entity.Active = index < m_Rooms.Count;
            button.Entity.GetInChildren<Label>()!.Text = m_Rooms.ElementAtOrDefault(index)?.Entity.Name ?? "";
        }
        // Later biomes skip this, so their button stays disabled, as ForgetRooms left it.
        if (!_Sc_roundManager.InTutorial && _Sc_roundManager.currentBiome <= LastBiomeWithReward)
            SetRewardRoom(_Sc_RewardRoom.instance.Landing);
    }

    /// <summary>
    /// Reaching checkpoint 4 makes 4 the current room and hides buttons 0 to 3.
    /// </summary>
    private void OnCheckpoint(int number) => HideRoomButtons(m_RoomIndex = number);

    private void HideRoomButtons(int count)
    {
        foreach (var button in m_RoomButton.Take(count))
            button.Entity.Active = false;
    }

    private void SetTutorialRoom(Sc_Cerveau hub)
    {
        // The checkpoint is looked up first, so that a room without one leaves locks, objectives
        // and position as they were.
        var tile = m_Rooms[m_RoomIndex].Entity;
        if (tile.GetInChildren<_Sc_CheckPointCollider>(includeInactive: true) is not { } checkpoint)
        {
            Log.Info("The room <b>" + tile.Name + "</b> has no chackpoint");
            return;
        }
        // Only the end of the Korvan's fight lifts that lesson's locks, and the jump leaves the fight behind.
        if (hub.sc_switch.firstRobotRoom != null || hub.sc_switch.onBoardingLockSwitch)
        {
            hub.sc_switch.firstRobotOnBoarding = hub.sc_switch.endRobotOnBoarding = false;
            (hub.sc_switch.canForceSwitch, hub._sc_energieRobot.onBoardingLockDecrease) = (true, false);
            _Sc_TriggerSalleEnemies.OnBoardingKorvanCorou();
        }

        var objectives = _Sc_onBoardingObjectiveHud.instance;
        objectives.lastObjectiveTrigger = null;
        objectives.setNewObjective(m_TutorialObjectives[m_RoomStartObjective[m_RoomIndex]]);
        var dialogue = hub._sc_piloteHealth.Require<_Sc_dialogueOnPnj>();
        dialogue.launchObjective = false;
        checkpoint.SetCheckpoint();
        Physics.Teleport(hub.Entity, checkpoint.PlayerSpawnPoint.Position);
        // Switches off the enemies of the last room that was triggered, since the player has just
        // left them behind.
        if (hub.lastTriggerSalleEnnmies != null)
            foreach (var enemy in hub.lastTriggerSalleEnnmies.enemyTargets)
                enemy.Active = false;

        GrantTutorialProgress(hub, dialogue, m_RoomIndex);
        HideRoomButtons(m_RoomIndex);
    }

    /// <summary>
    /// Gives what a player would have on reaching the room. Room 4 has the gun and an ability but
    /// neither psym nor chips; room 9 has all of them and the inventory button.
    /// </summary>
    private void GrantTutorialProgress(Sc_Cerveau hub, _Sc_dialogueOnPnj dialogue, int room)
    {
        foreach (var objective in m_TutorialObjectives.Take(room))
        {
            if (objective.unlockDash)
                GameEvents.ShowDashButton?.Invoke(true);
            if (objective.unlockGrenade)
                GameEvents.ShowGrenadeButton?.Invoke(true);
        }
        var progression = _Sc_TutorialProgression.instance;
        // These flags are assigned, not only raised, so a low room number also takes them away.
        progression.unlockedGun = room > GunRoom;
        progression.canPickUpPsym = room > EnergyRoom;
        progression.unlockedChip = PersoRecapScreen.instance.canOpenOnBoarding = room > ChipRoom;
        if (room <= GunRoom)
            return;

        _Sc_GunAnimState.instance.setState(1);
        _Sc_AbilityHudParentAnimator.instance.setState(3);
        hub.StopDash();
        if (room <= AbilityRoom)
            return;
        // An ability that the player already carries is kept.
        if (hub._sc_tacticalAbilityLauncher._sc_tacticalAbility == null)
            hub._sc_tacticalAbilityLauncher.changeAbility(m_GrenadeAbility.Copy());
        // True for rooms 7 to 10; the |= keeps a success that was already recorded.
        dialogue.successObjective |= room is >= ChipRoom and <= 10;
        if (room > ChipRoom + 1)
            GameEvents.ShowInventoryButton?.Invoke(true);
    }
}
