/*
 * Stages two scenes for comparing effects by eye, with a text label in the world at each one.
 * ChipEffects fires one shot per chip in lanes on a FiringRange, and Statuses puts a grid of
 * sleeping enemies in an arena and applies a different status to each. Both start the arena first,
 * then call Frame to fix the camera and hide the screen canvases, and only then fire shots or
 * apply statuses. The last wait in each decides the moment at which the scene is left.
 */
namespace Korvan.Tools;

/// <summary>Chips and statuses side by side, each under its name.</summary>
public static class CombatScenarios
{
    private const float LaneGap = 4.2f;

    [Scenario("chip-effects")]
    public static void ChipEffects(Host host)
    {
        var range = new FiringRange(host);
        Frame(host, Vector2.Zero);
        range.Target(40, 12);
        range.Target(40, -12);
        Lanes(
            -44,
            ["freeze", "poison", "homing", "bounce", "split", "ghost", "armour", "spin", "grow", "field", "flame"],
            lifeTime: 2
        );
        // These live 0.15 seconds, so they have run out before the final wait of 0.34 seconds
        // ends, while the 2-second shots on the left are still flying. The wider gap, 1.75 * 4.2 =
        // 7.35, leaves more room between lanes.
        Lanes(
            2,
            ["explode", "molotov", "shuriken", "lightning", "reverse", "rail", "spark"],
            lifeTime: 0.15f,
            gap: 1.75f * LaneGap
        );
        Label("chain", new(-3, -22));
        FiringRange.Fire(ChipSamples.With("chain") with { speed = 4 }, new(-5, -8));
        FiringRange.Fire(ChipSamples.With("chain") with { speed = 4 }, new(-5, -19)).ChainBullet(false, null);
        Label("cage, rune", new(40, 22));
        FiringRange.Fire(ChipSamples.With("cage", "rune"), new(26, 12));
        host.Seconds(0.34f);

        void Lanes(float x, string[] chips, float lifeTime, float gap = LaneGap)
        {
            for (int i = 0; i < chips.Length; i++)
            {
                // Lanes run downwards around y = 2. With 11 chips, 11 / 2 is 5, so the first lane
                // is at 5 * 4.2 + 2 = 23 and the last at -5 * 4.2 + 2 = -19.
                var start = new Vector2(x, (chips.Length / 2 - i) * gap + 2);
                Label(chips[i], start);
                var shot = FiringRange.Fire(
                    ChipSamples.With(chips[i]) with
                    {
                        lifeTime = lifeTime,
                    },
                    start + new Vector2(3, 0)
                );
                shot.bulletRotatingSpeed = 20;
            }
        }
    }

    [Scenario("statuses")]
    public static void Statuses(Host host)
    {
        var arena = host.StartArena(0, "fight-hall", enter: false);
        arena.Enter(Vector2.Zero);
        (string Name, Action<_Sc_CharaHealthOpti> Apply)[] statuses =
        [
            (
                "poison",
                e =>
                    e.DealDamage(
                        new()
                        {
                            isDot = true,
                            dotDamages = 3,
                            dotDuration = 9,
                        }
                    )
            ),
            ("bleeding", e => e.DealDamage(new() { sharpDamages = 2 })),
            ("stun", e => e.Stun(5)),
            ("freeze", e => e.Slow(1, 5)),
            ("curse", e => e.ApplyCurse(5, 0, false)),
            ("brand", e => e.brandEnemy(true)),
            ("pinata", e => e.SetAsPinata(5, true)),
            ("radioactive", e => e.applyRadioActive()),
            ("shock", e => e.Electrochoc()),
            ("impious", e => e.DealImpiousDamage(10)),
            ("burning", e => _Sc_FlameTrailManager.instance.LayFlame(e.Position - new Vector2(0, 3))),
            ("charm", e => e.State!.setAsCharmed(false)),
        ];
        // Two rows of six, 12 units apart: index 7 stands at 1 * 12 - 30 = -18 in the lower row. A
        // thirteenth status would land on top of the seventh. ToList makes the enemies spawn here,
        // before Frame's wait, rather than one by one in the loop below.
        var targets = statuses
            .Select((_, i) => arena.AddEnemy(Roster.Cantor, new(i % 6 * 12 - 30, i < 6 ? 10 : -11), awake: false))
            .ToList();
        Frame(host, arena.Player.Position);
        // Statuses and targets are paired by position, so both must keep the same order.
        foreach (var ((name, apply), target) in statuses.Zip(targets))
        {
            Label(name, target.Position - new Vector2(0, 7));
            apply(target);
        }
        host.Seconds(0.66f);
    }

    /// <summary>Holds the camera still over a place, with nothing in front of the picture.</summary>
    private static void Frame(Host host, Vector2 centre)
    {
        // Only canvases that exist now are hidden, so the arena must be started before this. Those
        // in the world stay.
        foreach (var canvas in Scene.All<Canvas>().Where(canvas => !canvas.InWorld))
            canvas.Enabled = false;
        // The camera's own script is switched off before its position and size are set, so that it
        // does not move the view again. The size is half the height, so 60 units are visible.
        _Sc_camera.instance.Enabled = false;
        (Camera.Main!.Position, Camera.Main.Size) = (centre, 30);
        host.Seconds(1);
    }

    private static void Label(string text, Vector2 position) =>
        Scene.Add(new Entity(text) { Position = position }).Add(new Label { Text = text, Style = TextStyles.World });
}
