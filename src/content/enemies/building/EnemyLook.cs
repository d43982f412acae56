namespace Korvan.Content;

/// <summary>An enemy's picture, its size in world units and the timing of its attack.</summary>
public sealed record EnemyLook(string Sheet)
{
    public float Width { get; init; } = 5;
    public float Height { get; init; } = 8;
    public float Scale { get; init; } = 1;
    public Motion Motion { get; init; } = Motion.Auto;
    public float WindUp { get; init; } = Balance.Enemies.WindUp;
    public float Recover { get; init; } = 0.4f;
    public Move Strike { get; init; } = Move.Shoot;
    public Move Loop { get; init; } = Move.Cast;

    /// <summary>The skeleton child only holds the skeleton, so that other bodies can join it.</summary>
    public bool Disjointed { get; init; }

    /// <summary>From the start of the wind-up to the blow. A slam strikes only as it lands.</summary>
    public float SecondsToStrike => WindUp + (Strike == Move.Slam ? Recover * Brutes.SlamLanding : 0);

    /// <summary>How far below the enemy's position its feet are.</summary>
    public float Ground => Height * 0.36f;

    /// <summary>Of the circle that walls stop. The way between a wall and a hole leaves room for no more.</summary>
    public float Radius => Math.Clamp(Width * 0.3f, 1.3f, 1.7f);

    public RigData NewRig() =>
        new RigData(Sheet, Motion)
            .Clip("attack", Move.WindUp, WindUp)
            .Clip("recover", Strike, Recover)
            .Clip("attackLoop", Loop)
            .Clip("death", Move.Death);
}
