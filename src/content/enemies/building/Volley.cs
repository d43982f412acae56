namespace Korvan.Content;

/// <summary>What one gun fires at a pull of its trigger.</summary>
/// <param name="Shots">Up to five.</param>
/// <param name="Step">Degrees between neighbouring shots.</param>
public sealed record Volley(int Shots = 1, float Step = 0, float Speed = Balance.Enemies.RegularShotSpeed)
{
    /// <summary>Degrees between the aim and the middle of the fan.</summary>
    public float Turn { get; init; }
    public int Bursts { get; init; } = 1;
    public float BurstDelay { get; init; } = 0.14f;

    /// <summary>Degrees to either side by which each shot may stray.</summary>
    public float Scatter { get; init; }
    public float Range { get; init; } = 110;
    public float Size { get; init; } = 1;
    public int Bounces { get; init; }
    public bool Homing { get; init; }
    public bool Poison { get; init; }

    /// <summary>The gun's own cooldown. Trees time their attacks, so it matters only to a gun fired by hits.</summary>
    public float Cooldown { get; init; } = 0.05f;
    public _Sc_audioEvent? Sound { get; init; } = Shots > 2 ? Sounds.EnemySpreadShot : Sounds.EnemyShot;

    /// <summary>Sets whatever else the gun needs.</summary>
    public Action<_Sc_attkEnnemy>? Tune { get; init; }

    /// <summary>Five shots all round.</summary>
    public static Volley Ring(float speed, float turn = 0) =>
        new(5, 72, speed) { Turn = turn, Sound = Sounds.EnemyRingShot };
}
