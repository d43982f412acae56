/*
 * Sets up single rooms of a run at a telling moment and returns the arena, or the reward room's
 * references, so that callers can build on them. Plain rooms go through Stand, which starts the
 * arena, protects the player and lets the room settle. Rooms that need preparation start with
 * enter: false, change something, and only then step in. The last scenarios form a chain:
 * RewardRoom runs Lift, which runs BossBeaten, which runs BeatBoss, so a change to an early one
 * shifts all that follow.
 */
namespace Korvan.Tools;

/// <summary>Moments of a run, from the arrival to the reward room.</summary>
public static class RunScenarios
{
    [Scenario("arrival")]
    public static void Arrival(Host host)
    {
        host.LoadBiome();
        host.Until(() => _Sc_roundManager.Exists && _Sc_roundManager.instance.spawning);
        host.Seconds(2.6f);
    }

    [Scenario("room-fight")]
    public static Arena Fight(Host host) => Stand(host, 0, "fight-hall", ownEnemies: true);

    /// <summary>The fight is won, and its traces lie about the quiet room.</summary>
    [Scenario("room-won")]
    public static Arena Won(Host host)
    {
        var arena = Fight(host);
        // Experience is left out because a level-up would open its menu and stop the game.
        host.WinFight(arena.Room, earnExperience: false);
        host.Seconds(3);
        return arena;
    }

    [Scenario("room-spikes")]
    public static Arena Spikes(Host host) => Stand(host, 2, "fight-needles");

    [Scenario("room-turrets")]
    public static Arena Turrets(Host host) => Stand(host, 1, "fight-crossfire");

    [Scenario("room-sweeper")]
    public static Arena Sweeper(Host host) => Stand(host, 2, "fight-hush");

    [Scenario("room-patrols")]
    public static Arena Patrols(Host host) => Stand(host, 1, "fight-hammer-line");

    [Scenario("room-crystal")]
    public static Arena Crystal(Host host) => Stand(host, 2, "fight-resonance");

    [Scenario("shop-room")]
    public static Arena Shop(Host host)
    {
        var shop = Stand(host, 0, "shop");
        shop.Enter(shop.Plan[Marker.Speaker][0] + new Vector2(-5, -3));
        host.Input.Tap("Interact");
        host.Seconds(2);
        return shop;
    }

    [Scenario("room-treasure")]
    public static Arena Treasure(Host host) => Stand(host, 1, "treasure");

    [Scenario("room-last-treasure")]
    public static Arena LastTreasure(Host host) => Stand(host, 3, "treasure");

    [Scenario("room-crate")]
    public static Arena CrateFalling(Host host)
    {
        // Only some fights leave a chest.
        Arena arena;
        // Starts the arena again until its room has something to instantiate at the end. The
        // player is kept outside meanwhile, so no fight begins in the rejected ones.
        do arena = host.StartArena(0, "fight-hall", enter: false);
        while (!arena.Room.InstantiateObjectOnEnd);

        arena.Enter(arena.Plan.FreeSpot - new Vector2(10, 0));
        host.Seconds(1);
        // Ends the fight directly instead of killing anything; the 13 frames after it decide how
        // far the crate has fallen.
        arena.Room.endFight();
        host.Frames(13);
        return arena;
    }

    [Scenario("room-secret")]
    public static Arena Secret(Host host)
    {
        var secret = host.StartArena(2, "secret", enter: false);
        // The wall is broken before the player is put inside.
        Scene.Find<_Sc_destroyWall>()!.activeDestruction();
        secret.Enter(new(0, -6));
        host.Seconds(3);
        return secret;
    }

    [Scenario("secret-wall")]
    public static Arena SecretWall(Host host)
    {
        var secret = host.StartArena(0, "secret", enter: false);
        // Halfway between the scene's origin and the wall: a wall at (20, 0) puts the player at
        // (10, 0).
        host.MovePlayer(Scene.Find<_Sc_destroyWall>()!.Position * 0.5f);
        host.Seconds(1);
        return secret;
    }

    [Scenario("boss-door")]
    public static Arena BossDoor(Host host)
    {
        var boss = host.StartArena(0, "boss", enter: false);
        host.MovePlayer(Scene.Find<_Sc_PaserelleMouvement>()!.Position - new Vector2(0, 8));
        host.Seconds(1);
        return boss;
    }

    [Scenario("boss-beaten")]
    public static Arena BossBeaten(Host host) => BeatBoss(host, biome: 0);

    public static Arena BeatBoss(Host host, int biome)
    {
        var boss = host.StartArena(biome, "boss", enter: false);
        // Set before Enter, so the player is protected from the first moment in the boss's room.
        boss.Player._sc_piloteHealth.godMode = true;
        boss.Enter(boss.Plan[Marker.Walkway][0]);
        host.WinFight(boss.Room, earnExperience: false);

        host.Seconds(1.5f);
        return boss;
    }

    [Scenario("lift")]
    public static Arena Lift(Host host)
    {
        var boss = BossBeaten(host);
        boss.Enter(boss.Plan[Marker.Lift][0]);
        host.Seconds(1.2f);
        return boss;
    }

    [Scenario("reward-room")]
    public static _Sc_RewardRoomRefs RewardRoom(Host host)
    {
        Lift(host);
        // The player can still be stunned when Lift returns, so the move waits for that to end.
        host.Until(() => !Sc_Cerveau.instance.stunned);
        var room = _Sc_RewardRoom.instance.m_Room!;
        host.MovePlayer(room.biomeDoor.Position - new Vector2(0, 5));
        host.Seconds(3.5f);
        return room;
    }

    /// <summary>
    /// The player exists only once StartArena has returned, so godMode is set after it and covers
    /// the whole wait. It is not switched off again, and callers go on with a protected player.
    /// </summary>
    private static Arena Stand(Host host, int biome, string room, bool ownEnemies = false)
    {
        var arena = host.StartArena(biome, room, ownEnemies: ownEnemies);
        arena.Player._sc_piloteHealth.godMode = true;
        host.Seconds(3.1f);
        return arena;
    }
}
