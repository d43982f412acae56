namespace Korvan.Content;

/// <summary>
/// Describes a kind of enemy, and makes its template. <see cref="With"/> reaches every part of the finished body, so
/// that bosses, clones and minions can be built on it too.
/// </summary>
public sealed class Enemy
{
    private readonly List<Action<EnemyBody>> steps = [];
    private Func<Brain, Node> behaviour = _ => Nodes.Idle();
    private bool wholeTree;

    private Enemy(string name, float health, float speed) =>
        (Name, Health, Speed, Look) = (name, health, speed, new($"creatures/{name}"));

    /// <summary>Its name in the enemy pools and the health table.</summary>
    public string Name { get; }
    public float Health { get; }
    public float Speed { get; }
    public EnemyLook Look { get; private set; }
    public bool Flies { get; private set; }

    public Template Template => new(Name, Build);

    /// <summary>An enemy that walks, and so keeps out of holes.</summary>
    public static Enemy Walker(string name, float health, float speed) => new(name, health, speed);

    /// <summary>An enemy that crosses holes.</summary>
    public static Enemy Flyer(string name, float health, float speed) => new(name, health, speed) { Flies = true };

    /// <summary>Its size in the world and how it moves. The sheet is by default the creature of its name.</summary>
    public Enemy Rig(float width, float height, Motion motion = Motion.Auto, float scale = 1, string? sheet = null)
    {
        Look = Look with
        {
            Sheet = sheet ?? Look.Sheet,
            Width = width,
            Height = height,
            Motion = motion,
            Scale = scale,
        };
        return this;
    }

    /// <summary>How long it winds up before an attack, and with which move it strikes and recovers.</summary>
    public Enemy Timing(float windUp, float recover = 0.4f, Move strike = Move.Shoot, Move loop = Move.Cast)
    {
        Look = Look with { WindUp = windUp, Recover = recover, Strike = strike, Loop = loop };
        return this;
    }

    /// <inheritdoc cref="EnemyLook.Disjointed"/>
    public Enemy Disjointed()
    {
        Look = Look with { Disjointed = true };
        return With(body =>
            body.Spawn.hasDisjointedBody =
                body.State.hasDisjointedBody =
                body.Feedback.hasDisjointedBody =
                body.Death.hasDisjointedBody =
                    true
        );
    }

    /// <summary>What it sounds like when it is hit and when it breaks.</summary>
    public Enemy MadeOf(Substance substance) =>
        With(body => (body.WindUpSound, body.Health.hitSound, body.Death.deathSound) = substance);

    /// <summary>Adds a gun, numbered in the order of these calls. See <see cref="EnemyBody.AddGun"/>.</summary>
    public Enemy Gun(Volley volley) => With(body => body.AddGun(volley));

    /// <summary>Replaces the standard animator by a driver's states, with one move for each.</summary>
    public Enemy Driven<TDriver, TTask>(params Move[] moves)
        where TDriver : StateDriver, new()
        where TTask : DriverTask<TDriver>, new() =>
        With(body => body.UseDriver(new TDriver(), state => new TTask { state = state }, moves));

    /// <summary>What it does while it has a target. Death, stuns and charms are seen to around that.</summary>
    public Enemy Tree(Func<Brain, Node> fight)
    {
        (behaviour, wholeTree) = (fight, false);
        return this;
    }

    /// <summary>The whole tree, for an enemy that handles its own entrance, stuns and death.</summary>
    public Enemy WholeTree(Func<Brain, Node> root)
    {
        (behaviour, wholeTree) = (root, true);
        return this;
    }

    /// <summary>Changes or adds parts. Steps run in order, before the tree is made.</summary>
    public Enemy With(Action<EnemyBody> step)
    {
        steps.Add(step);
        return this;
    }

    /// <summary>One that is summoned in mid-fight: it stays where it is put, and is worth nothing.</summary>
    public Enemy Summoned() =>
        With(body =>
        {
            body.Health.isMinion = body.Spawn.isMinion = body.Death.isMinion = true;
            body.Death.xpToGive = Balance.Experience.Minion;
            body.Feedback.spawnCrebuk = false;
            body.Death.keyPrefab = body.Death.ctPrefab = null;
        });

    /// <summary>Sets the boss flag of every part. Its tree must show it and switch its hurt box on.</summary>
    public Enemy Boss(int bossId, float deathSeconds = 2.5f) => With(body => body.MakeBoss(bossId, deathSeconds));

    private void Build(Entity root)
    {
        var body = new EnemyBody(root, this);
        body.CheckWindUp(Look.SecondsToStrike);
        foreach (var step in steps)
            step(body);
        root.Add(
            new BehaviourTree(variables =>
            {
                var brain = new Brain(body, variables, Speed);
                return wholeTree ? behaviour(brain) : brain.Living(behaviour(brain));
            })
        );
    }
}
