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

    /// <summary>Neighbouring shots start this far apart, for a shot is 2.6 wide, and those that touch read as one.</summary>
    private const float Gap = 3;

    /// <summary>Five shots all round.</summary>
    public static Volley Ring(float speed, float turn = 0) =>
        new(5, 72, speed) { Turn = turn, Sound = Sounds.EnemyRingShot };

    /// <summary>Rings that make one even ring between them. Only the first is heard.</summary>
    public static IEnumerable<Volley> Rings(int count, float speed, float turn = 0)
    {
        for (int i = 0; i < count; i++)
        {
            var ring = Ring(speed);
            yield return ring with
            {
                Turn = turn + ring.Step * i / count,
                Sound = i == 0 ? ring.Sound : null,
            };
        }
    }

    /// <summary>Adds its gun, not yet tuned, to any object. The muzzles fan out from the aim, at the reach.</summary>
    public _Sc_attkEnnemy Mount(Entity holder, Entity aim, float reach)
    {
        var fan = aim.AddChild("Muzzles");
        // An even fan has no middle shot, so its pairs close in by half a step.
        float inner = Shots is 2 or 4 ? 0.5f : 1;
        float outer = inner + 1;
        Entity Muzzle(float place)
        {
            float angle = Step * place;
            var muzzle = EnemyBody.AddSpoke(fan, Turn + angle, reach);
            var start = Maths.Direction(angle) * reach;
            float aside = Gap * Size * place;
            if (Shots > 1 && start.X > 0 && MathF.Abs(start.Y) < MathF.Abs(aside))
                muzzle.LocalPosition = new Vector2(start.X, aside).Rotated(-angle);
            return muzzle;
        }

        return holder.Add(
            new _Sc_attkEnnemy
            {
                spawnPoint = Muzzle(0),
                spawnPointUp = Muzzle(inner),
                spawnPointDown = Muzzle(-inner),
                spawnPointUp2 = Muzzle(outer),
                spawnPointDown2 = Muzzle(-outer),
                bulletNumber = Shots,
                speed = Speed,
                lifetime = Range / Speed,
                damage = Balance.Enemies.ShotDamage,
                sizeMultiplier = Size,
                cdTime = Cooldown,
                burst = Bursts > 1,
                burstNumber = Bursts,
                burstDelay = BurstDelay,
                rotationRange = Scatter,
                bounceNumber = Bounces,
                homing = Homing,
                bulletHoming = Homing ? 100 : 0,
                rotatingSpeed = Balance.Enemies.ShotTurnRate,
                canDot = Poison,
                dotChance = Poison ? 100 : 0,
                dotDamage = 2,
                dotDuration = 4,
                destroyOnEnemy = true,
                useMuzzle = true,
                muzzleFx = Poison ? EnemyPools.PoisonMuzzle : EnemyPools.Muzzle,
                shootSound = Sound,
                bossPlaySound = true,
            }
        );
    }
}
