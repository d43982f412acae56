namespace Korvan.Tools;

/// <summary>A player in one special room of a running game, with all its enemies.</summary>
public sealed class Visit
{
    /// <summary>Long enough for the items that are laid out at the start of a run.</summary>
    private const float SettleSeconds = 3.2f;

    /// <summary>More than any room gives. A level-up would stop the game in its menu.</summary>
    private const float UnreachableXp = 1e6f;

    private readonly Host host;

    /// <param name="code">Such as "s103", whose first digit is the biome's number.</param>
    public Visit(Host host, string code)
    {
        this.host = host;
        Arena = host.StartArena(code[1] - '1', $"special-{code}", ownEnemies: true, enter: false);
        Player._sc_playerExperience.requiredXp = UnreachableXp;
        Arena.Enter(Door);
        // What lies about afterwards is then the room's own prize, never an enemy's lucky drop.
        foreach (var death in Scene.All<_Sc_deathType>(includeInactive: true))
            death.chanceOfKeyDrop = death.chanceDropCt = death.energyPackDropChance = -1;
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

    /// <summary>The living enemies of every wave, spawned or not.</summary>
    public List<_Sc_CharaHealthOpti> Enemies =>
        [
            .. Room
                .enemyTable.SelectMany(wave => wave.ennemyList)
                .Where(enemy => enemy.ActiveInScene)
                .Select(enemy => enemy.Require<_Sc_CharaHealthOpti>())
                .Where(enemy => enemy.currentHealth > 0),
        ];

    /// <summary>Whether the player can walk out.</summary>
    public bool IsOpen =>
        !Pause.instance.inCombat
        && !Player.stunned
        && Room._sc_salleDoorTrigger.doorList.All(door => !door[DoorLayout.Blocker].ActiveInScene);

    /// <summary>Just inside the room's first doorway.</summary>
    private Vector2 Door =>
        Arena.Plan.Map.Doorways.Select(way => way.Threshold - way.Side.Outward() * 7).MinBy(place => place.Y);

    /// <summary>Enters a room and uses its first set piece.</summary>
    public static Visit Using(Host host, string code)
    {
        var visit = new Visit(host, code);
        visit.Use(visit.The<SetPiece>());
        return visit;
    }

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

    /// <summary>Goes back to the start room, and stays there for a time.</summary>
    public void Leave(float seconds)
    {
        host.MovePlayer(Vector2.Zero);
        host.Seconds(seconds);
    }

    /// <summary>Walks north at something from just south of it.</summary>
    public bool CanWalkThrough(Entity barrier)
    {
        host.MovePlayer(barrier.Position - new Vector2(0, 7));
        host.Walk(new(0, 1));
        host.Seconds(1);
        host.Walk(Vector2.Zero);
        return Player.Position.Y > barrier.Position.Y;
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

    /// <summary>Kills the room's enemies as they come, without being hurt, until the doors have opened.</summary>
    public void Win()
    {
        Health.isInvincible = true;
        host.Until(() => KillSpawned() && !Pause.instance.inCombat, seconds: 60);
        Health.isInvincible = false;
    }

    /// <summary>Kills whatever has spawned. Gives whether the fight, or the wave that was called, is over.</summary>
    private bool KillSpawned()
    {
        foreach (var enemy in Enemies.Where(enemy => enemy.Require<_Sc_enemySpawnSteps>().spawningIsDone))
            enemy.KillChara(isFromSelfDestroy: false);
        return Room.fightIsOver || Room.interactS208 is { inCombat: false };
    }
}
