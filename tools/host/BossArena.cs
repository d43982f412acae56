namespace Korvan.Tools;

/// <summary>A boss in its real room, against a player who cannot be hurt.</summary>
public sealed class BossArena
{
    private readonly Host host;
    private int playedFrame;

    /// <summary>Walks in, and returns as the boss's entrance begins.</summary>
    /// <param name="map">Such as "court/boss".</param>
    public BossArena(Host host, string map)
    {
        this.host = host;
        var plan = RoomPlans.Load(map);
        Arena = host.StartArena(plan.Kit.Biome, map[(map.IndexOf('/') + 1)..], ownEnemies: true, enter: false);
        WalkIn();
    }

    public Arena Arena { get; private set; }
    public _Sc_CharaHealthOpti Health { get; private set; } = null!;
    public IReadOnlyList<AttackMark> Attacks { get; private set; } = [];
    public Entity Boss => Health.Entity;
    public _Sc_piloteHealth Pilot => Arena.Player._sc_piloteHealth;
    public bool CanBeHit => Boss[EnemyLayout.HurtBox].Require<Collider>().IsRunning;

    /// <summary>Every collider of the scene that can hurt the player now. A boss's body cannot.</summary>
    public static IEnumerable<string> Hazards =>
        Scene
            .All<Collider>()
            .Where(collider => collider.IsRunning && collider.Entity.Layer is Layers.EnemyAttack or Layers.EnemyProj)
            .Where(collider => collider.Get<_Sc_enemyContact>() is not { isABoss: true })
            .Select(collider => collider.Entity.Path);

    /// <summary>The lines that show where a boss's beams are about to fire.</summary>
    public static IEnumerable<LineRenderer> Warnings =>
        Scene
            .All<LineRenderer>()
            .Where(line => line.IsRunning && (line.Look == BossParts.Warning || line.Look == BossParts.LastWarning));

    /// <summary>Runs through the entrance.</summary>
    public BossArena Begin()
    {
        host.Until(() => CanBeHit, seconds: 15);
        return this;
    }

    /// <summary>Takes the boss down to a share of its health, once it can be hit.</summary>
    public BossArena WoundTo(float share)
    {
        float excess = Begin().Health.currentHealth - share * Health.MaxHealth;
        if (excess > 0)
            Health.DealDamage(Hit.Plain(excess));
        return this;
    }

    /// <summary>Asks for an attack of the current phase, and runs until it has gone on for a time.</summary>
    public void Play(string attack, float seconds)
    {
        var marks = Attacks.Where(mark => mark.Name == attack).ToList();
        int asked = Time.Frame;
        marks.ForEach(mark => mark.IsDemanded = true);
        host.Until(() => marks.Exists(mark => mark.LastFrame > asked), seconds: 40, $"{attack} begins");
        marks.ForEach(mark => mark.IsDemanded = false);
        playedFrame = Time.Frame;
        host.Seconds(seconds);
    }

    /// <summary>Whether the boss has begun another attack since the one last played, or since the player walked in.</summary>
    public bool HasMovedOn() => Attacks.Any(mark => mark.LastFrame > playedFrame);

    /// <summary>Lets the player die, plays again from the end screen, and walks back in.</summary>
    public void DieAndReturn()
    {
        Pilot.godMode = false;
        Pilot.KillChara();
        host.Until(() => Pause.instance.inGameOver, seconds: 20);
        host.Seconds(1);
        MenuFin.instance.PlayAgain();
        // A new run begins in the first biome.
        Resources.Register(Flows.AddressOf(BiomeKit.Court), Flows.Arena(Arena.Plan));
        host.UntilPlayable();
        Arena = new(host, Arena.Plan);
        WalkIn();
    }

    private void WalkIn()
    {
        Pilot.godMode = true;
        Arena.Enter(Arena.Plan[Marker.Boss][0] + new Vector2(-12, -22));
        host.PointAt(new Vector2(12, 22));
        host.Until(() => _Sc_camera.instance.inBossFight);
        Health = Scene.All<_Sc_CharaHealthOpti>().First(enemy => enemy.isBoss);
        playedFrame = Time.Frame;
        Attacks = [.. Health.Require<BehaviourTree>().AllNodes.OfType<AttackMark>()];
    }
}
