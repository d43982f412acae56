/*
 * Counts a timer down by frame time and, when it runs out, spawns a bullet at its own position and
 * loads it with a fixed set of stats. OnStart fills the timer, so the first shot comes after
 * maxTimer seconds.
 */
namespace Korvan.Game;

/// <summary>Fires a prototype bullet at a steady pace.</summary>
public sealed class ProjSpawnerTool : Component
{
    public float maxTimer = 3;
    public Template bullet = null!;
    public Template? aoePref;

    private float timer;

    protected override void OnStart() => timer = maxTimer;

    protected override void OnFrame()
    {
        timer -= Time.Delta;
        if (timer > 0)
            return;
        // Starts from the full interval and drops any overshoot, so at most one bullet leaves per
        // frame.
        timer = maxTimer;
        // A template without a BaseClass_Bullet still spawns, but receives no stats.
        bullet
            .Spawn(Position)
            .Get<BaseClass_Bullet>()
            ?.SetStats(
                BaseClass_Bullet.BulletType.AoE,
                new(damage: 25, lifeTime: 10, speed: 5)
                {
                    pierceCount = 2,
                    dotDamage = 10,
                    dotDuration = 5,
                    pushForce = 100,
                    stunTime = 5,
                    canSlow = true,
                    slowTime = 2,
                    slowRate = 0.5f,
                    canGrow = true,
                    growRatio = 3,
                    growTime = 10,
                    explodeDamage = 40,
                    canAoE = true,
                    aoePrefab = aoePref,
                }
            );
    }
}
