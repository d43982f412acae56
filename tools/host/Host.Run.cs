namespace Korvan.Tools;

public sealed partial class Host
{
    private const int FirstHero = 3;

    /// <summary>Goes from nothing to the first playable frame of a generated biome, or of the tutorial.</summary>
    /// <param name="hero">The Korvan's id, from 3 to 7.</param>
    public Sc_Cerveau StartRun(int biome = 0, int hero = FirstHero, bool tutorial = false)
    {
        LoadBiome(biome, hero, tutorial);
        return UntilPlayable();
    }

    /// <summary>Starts the biome scene, and returns before it has a dungeon.</summary>
    public void LoadBiome(int biome = 0, int hero = FirstHero, bool tutorial = false)
    {
        if (!SceneLoader.Exists)
            StartServices();
        Sc_BotsDictionnary.Choose(hero);
        _Sc_roundManager.currentBiome = biome;
        SceneLoader.instance.IsTuto = tutorial;

        // An earlier run may have been left at its end screen, which stops time.
        Time.Scale = 1;
        Scenes.LoadNow(SceneLoader.BiomeScene);
    }

    /// <summary>Runs until the next run or biome has started and given input back, pressing through any speech.</summary>
    public Sc_Cerveau UntilPlayable()
    {
        Until(() => _Sc_roundManager.Exists && _Sc_roundManager.instance.spawning);
        Until(
            () =>
            {
                if (_Sc_IntroSpeech.instance.canUseSpeech && Time.Frame % 4 == 0)
                    Input.Tap(Key.Space);
                return !_Sc_roundManager.instance.spawning;
            },
            seconds: 20
        );

        // An input map that is switched on answers from the next frame.
        Frames();
        return Sc_Cerveau.instance;
    }

    /// <summary>Starts the real biome scene with a start room and one chosen room, and puts the player into that room.</summary>
    /// <param name="room">A map's name within the biome, such as "fight-hall" or "boss".</param>
    /// <param name="ownEnemies">Keep the room's own waves. Without them it stays empty until enemies are added.</param>
    /// <param name="enter">Otherwise the player waits in the start room, for <see cref="Arena.Enter"/>.</param>
    public Arena StartArena(int biome, string room, int hero = FirstHero, bool ownEnemies = false, bool enter = true)
    {
        var kit = BiomeKit.All[biome];
        var plan = RoomPlans.Load($"{kit.Name}/{room}");
        Resources.Register(Flows.AddressOf(kit), Flows.Arena(plan));
        if (!ownEnemies)
            Resources.Register(Tiles.AddressOf(plan), Room.ContentOf(plan).With(Arena.RemoveOwnEnemies));
        StartRun(biome, hero);

        var arena = new Arena(this, plan);
        if (enter)
            arena.Enter();
        return arena;
    }

    /// <summary>Puts the player, and the camera, somewhere else at once.</summary>
    public void MovePlayer(Vector2 position)
    {
        Physics.Teleport(Sc_Cerveau.instance.Entity, position);
        _Sc_camera.instance.Entity.Position = position;
    }

    /// <summary>Kills a room's enemies as they appear, until its doors have opened.</summary>
    /// <param name="earnExperience">Without it no level is gained, whose menu would stop the game.</param>
    public void WinFight(_Sc_TriggerSalleEnemies room, bool earnExperience = true) =>
        Until(
            () =>
            {
                foreach (var enemy in room.enemyTargets.ToArray())
                    if (
                        enemy.Require<_Sc_enemySpawnSteps>().spawningIsDone
                        && enemy.Require<_Sc_CharaHealthOpti>() is { currentHealth: > 0 } health
                    )
                        health.KillChara(isFromSelfDestroy: false);
                if (!earnExperience)
                    room.xpToSend = 0;
                return room.salleState == _Sc_TriggerSalleEnemies.Cleared;
            },
            seconds: 60
        );
}
