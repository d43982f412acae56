namespace Korvan.Tools;

/// <summary>A player in one special room of a running game, with all its enemies.</summary>
public sealed class Visit
{
    /// <summary>Long enough for the items that are laid out at the start of a run.</summary>
    private const float SettleSeconds = 3.2f;

    private readonly Host host;

    /// <param name="code">Such as "s103", whose first digit is the biome's number.</param>
    public Visit(Host host, string code)
    {
        this.host = host;
        Arena = host.StartArena(code[1] - '1', $"special-{code}", ownEnemies: true, enter: false);
        Arena.Enter(Door);
    }

    public Arena Arena { get; }

    public _Sc_TriggerSalleEnemies Room => Arena.Room;

    public Sc_Cerveau Player => Arena.Player;

    public _Sc_piloteHealth Health => Player._sc_piloteHealth;

    /// <summary>The pickups in the room that can be taken now.</summary>
    public List<PricedPickUp> Items =>
        [
            .. Scene
                .All<PricedPickUp>()
                .Where(item => item.Entity.ActiveInScene && item is not ItemPickUp { alreadyPickedUp: true })
                .Where(item => Arena.Plan.Map.Footprint.Contains(item.Position - Room.Position)),
        ];

    /// <summary>Whether the player can walk out.</summary>
    public bool IsOpen =>
        !Pause.instance.inCombat
        && !Player.stunned
        && Room._sc_salleDoorTrigger.doorList.All(door => !door[DoorLayout.Blocker].ActiveInScene);

    /// <summary>Just inside the room's first doorway.</summary>
    private Vector2 Door =>
        Arena.Plan.Map.Doorways.Select(way => way.Threshold - way.Side.Outward() * 7).MinBy(place => place.Y);

    /// <summary>The room's first component of a kind.</summary>
    public T The<T>()
        where T : class => Room.Entity.GetInChildren<T>(includeInactive: true)!;

    public List<T> All<T>()
        where T : class => Room.Entity.GetAllInChildren<T>(includeInactive: true);

    public void AwaitItems() => host.Until(() => Items.Count > 0, SettleSeconds + 5);

    /// <summary>Puts the player just south of something.</summary>
    public void StandAt(Component target, float distance = 3)
    {
        host.MovePlayer(target.Position - new Vector2(0, distance));
        host.Frames(6);
    }

    public void WalkAway()
    {
        Arena.Enter(Door);
        host.Frames(2);
    }

    /// <summary>Presses the interact action.</summary>
    public void Press()
    {
        host.Input.Tap("Interact");
        host.Frames(3);
    }

    public void Use(Component target, float distance = 3)
    {
        StandAt(target, distance);
        Press();
    }

    public void Take(PricedPickUp item) => Use(item, distance: 1);

    /// <summary>Kills the room's enemies as they come, without being hurt and without a level-up, whose menu would stop the game.</summary>
    public void Win()
    {
        Health.isInvincible = true;
        host.WinFight(Room, earnExperience: false);
        Health.isInvincible = false;
    }
}
