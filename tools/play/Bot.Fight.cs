/*
 * Picks an enemy in the current room, aims and fires at it, and steers the bot between its wish to
 * move and the threats around it. Each thought, Attack scores the candidates, records the chosen
 * one through Watch, then walks round it or towards it. A false result means that there was no
 * target, and leaves the thought to the bot's other work. What Watch remembers about the target
 * feeds the next thought's lead, distance and choice, so Attack must read it before Watch
 * overwrites it.
 */
namespace Korvan.Tools;

internal sealed partial class Bot
{
    private const float AimWobble = 4;
    private const float DashDanger = 0.8f;
    private const float FeelerStep = 2.5f;
    private const int Feelers = 4;

    /// <summary>A target that has not been hurt for this long is left alone for as long again.</summary>
    private const float FruitlessSeconds = 6;

    private readonly List<Collider> found = [];
    private readonly Dictionary<Collider, float> shunnedUntil = [];
    private readonly Dictionary<_Sc_CharaHealthOpti, float> lowestHealth = [];
    private Collider? target;
    private Vector2 targetWasAt,
        lastWay;
    private float targetHealth,
        targetHurtAt,
        circling = 1;

    /// <summary>How often it has brought a target's health lower than ever before.</summary>
    public int Wounds { get; private set; }

    /// <summary>
    /// A weapon with speed 40 and lifetime 1 gives 22; the clamp keeps very short and very long
    /// guns between 14 and 32.
    /// </summary>
    private static float Range =>
        Player.sc_switch.IsKorvan ? 26 : Math.Clamp(Weapon.speed * Weapon.lifetime * 0.55f, 14, 32);
    private static _Sc_weaponData Weapon => Player.sc_player_fire.myWeaponData!;

    private static _Sc_CharaHealthOpti? HealthOf(Collider hurtBox) =>
        hurtBox.Entity.GetInParents<_Sc_CharaHealthOpti>();

    private static bool InSight(Vector2 point) => !Physics.Line(Player.Gun.Position, point, Masks.Walls);

    private bool Attack()
    {
        if (ChooseTarget() is not { } foe)
            return false;
        Tell("fighting");
        var place = foe.Bounds.Centre;
        // Movement since the last thought, scaled to units per second: at 60 frames a second and 4
        // frames per thought, 1 unit becomes 15. A new target has no earlier position to compare
        // with, so it gets zero.
        var drift = foe == target ? (place - targetWasAt) * App.FrameRate / FramesPerThought : Vector2.Zero;
        Watch(foe);

        float distance = Vector2.Distance(Here, place) - foe.Bounds.Size.X / 2;
        var wall = Physics.Line(Player.Gun.Position, place, Masks.Walls);
        // A wall hit within 1 unit of the enemy's bounds still counts as visible, so an enemy
        // pressed against a wall can be shot.
        bool visible = !wall || foe.Bounds.Grown(1).Contains(wall.Point);
        bool inRange = visible && distance < Range * 1.6f;
        // Leads by 0.6 of the shot's flight time. With drift 10, distance 20 and speed 40 that is
        // 0.5 seconds, so the aim moves 3 units ahead.
        var lead = place + drift.ClampLength(25) * distance / MathF.Max(Weapon.speed, 40) * 0.6f;
        hands.Aim(Here + (lead - Here).Rotated((dice.NextSingle() * 2 - 1) * AimWobble));
        hands.Fire(inRange);
        if (inRange && !options.GunOnly)
            UseEverything();

        // Coming closer is the cure for a shield, a corner or a short gun.
        float keep = Time.Now - targetHurtAt > FruitlessSeconds / 2 ? Range / 3 : Range;
        Move(visible && distance < keep ? Circle(place, distance / keep) : navigator.Towards(Here, place, keep / 2));
        return true;
    }

    private void UseEverything()
    {
        if (Player.sc_switch.IsPilot && Player._sc_energieRobot.korvanReady && Player.sc_switch.canSwitch)
            hands.Hold("Switch");
        if (dice.Next(8) == 0)
            hands.Tap("SubAttack");
        if (dice.Next(Fight is { isBoss: true } || InTutorial ? 20 : 120) == 0 && !IsSavingAbility)
            hands.Tap("Ability");
    }

    private Collider? ChooseTarget()
    {
        if (room == null)
            return null;
        // Half the room's diagonal makes a circle that reaches its corners but also spills over
        // its sides, hence the bounds test below.
        Physics.OverlapCircle(room.Bounds.Centre, room.Bounds.Size.Length() / 2, found, Masks.Enemies);
        Collider? best = null;
        float least = float.PositiveInfinity;
        foreach (var box in found)
        {
            if (box.Entity.Tag != Tags.Enemy || HealthOf(box) is not { isDead: false, currentHealth: > 0 } health)
                continue;
            if (
                !room.Bounds.Grown(5).Contains(box.Position)
                || !(Pause.instance.inCombat || health.Get<_Sc_enemySpawnSteps>() is { spawningIsDone: true })
            )
                continue;
            // The lowest cost wins, and penalties only postpone a target: a lone shunned or
            // invincible enemy is still chosen. A hidden enemy 20 away costs 50 and beats a
            // visible object 5 away at 155. The 10 off for the current target stops flickering
            // between near equals.
            float cost =
                Vector2.Distance(Here, box.Position)
                + (box == target ? -10 : 0)
                + (InSight(box.Position) ? 0 : 30)
                + (health.isObject ? 150 : 0)
                + (health.isInvincible || health.isProtected ? 300 : 0)
                + MathF.Max(0, shunnedUntil.GetValueOrDefault(box) - Time.Now) * 500;
            if (cost < least)
                (best, least) = (box, cost);
        }
        return best;
    }

    private void Watch(Collider foe)
    {
        var life = HealthOf(foe)!;
        if (foe != target || life.currentHealth < targetHealth)
            targetHurtAt = Time.Now;
        // Healing does not lower the record. Going 100, 80, 90, 85 counts the 80 but not the 85,
        // although the 85 does restart the clock of the fruitless target.
        if (life.currentHealth < lowestHealth.GetValueOrDefault(life, float.PositiveInfinity))
            (lowestHealth[life], Wounds) = (life.currentHealth, Wounds + 1);
        if (Time.Now - targetHurtAt > FruitlessSeconds)
            shunnedUntil[foe] = Time.Now + FruitlessSeconds;
        (target, targetWasAt, targetHealth) = (foe, foe.Bounds.Centre, life.currentHealth);
    }

    /// <param name="share">The distance to the centre, as a share of the one to keep.</param>
    private Vector2 Circle(Vector2 centre, float share)
    {
        var inwards = (centre - Here).Normalized();
        // Turns back when fewer than two feelers are clear, and now and then at random.
        if (FreeLength(inwards.Perpendicular() * circling) < 2 * FeelerStep || dice.Next(60) == 0)
            circling = -circling;
        // The radial pull vanishes at 0.8 of the distance to keep. At share 1 it is 0.6 inwards,
        // at 0.5 it is 0.9 outwards.
        return (inwards.Perpendicular() * circling + inwards * (share - 0.8f) * 3).Normalized();
    }

    /// <summary>Walks the safe way that is most like the wished one, and dashes when no way is safe.</summary>
    private void Move(Vector2 wish, float caution = 4)
    {
        const float Speed = Balance.Motion.PilotSpeed;
        float danger = threats.DangerOf(Here, Vector2.Zero, 0);
        // Standing still is the score to beat. With a wish it starts at -0.5, so walking sideways
        // at 0 wins but walking straight back at -1 does not; without a wish it starts at 0.5, and
        // only danger makes the bot move.
        var (best, bestScore) = (Vector2.Zero, (wish == Vector2.Zero ? 0.5f : -0.5f) - caution * danger);
        foreach (var way in Hands.Ways)
        {
            float free = FreeLength(way);
            float risk = threats.DangerOf(Here, way * Speed, free / Speed);
            float score =
                Vector2.Dot(way, wish) + 0.05f * Vector2.Dot(way, lastWay) - caution * risk - (free == 0 ? 0.6f : 0);
            if (score > bestScore)
                (best, bestScore, danger) = (way, score, risk);
        }
        hands.Walk(lastWay = best);
        if (danger >= DashDanger && best != Vector2.Zero)
            hands.Tap("Dash");
    }

    private float FreeLength(Vector2 way)
    {
        // Probes at 1, 3.5, 6 and 8.5 units and stops at the first obstacle, so the result runs
        // from 0 to 10 in steps of 2.5.
        int free = 0;
        while (free < Feelers && navigator.ObstacleAt(Here + way * (1 + free * FeelerStep)) == null)
            free++;
        return free * FeelerStep;
    }
}
