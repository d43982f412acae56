namespace Korvan.Tools;

/// <summary>Chips and statuses side by side, each under its name.</summary>
public static class CombatScenarios
{
    private const float LaneGap = 5.2f;

    [Scenario("chip-effects")]
    public static void ChipEffects(Host host)
    {
        var range = new FiringRange(host);
        range.Target(44, 22);
        range.Target(44, -22);
        Lanes(
            -44,
            ["push", "poison", "homing", "bounce", "split", "ghost", "armour", "spin", "grow", "field", "flame"],
            lifeTime: 2
        );
        Lanes(
            2,
            ["explode", "molotov", "shuriken", "lightning", "reverse", "rail", "spark"],
            lifeTime: 0.25f,
            gap: 1.7f * LaneGap
        );
        Label("chain", new(-12, -13));
        range.Fire(ChipSamples.With("chain") with { speed = 4 }, new(-8, -8));
        range.Fire(ChipSamples.With("chain") with { speed = 4 }, new(-8, -20)).ChainBullet(false, null);
        Label("cage, rune", new(30, 27));
        range.Fire(ChipSamples.With("cage", "rune"), new(36, 22));
        host.Seconds(0.42f);

        void Lanes(float x, string[] chips, float lifeTime, float gap = LaneGap)
        {
            for (int i = 0; i < chips.Length; i++)
            {
                var start = new Vector2(x, (chips.Length / 2 - i) * gap - 2);
                Label(chips[i], start);
                var shot = range.Fire(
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
        var range = new FiringRange(host);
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
            ("charm", e => e.Entity[EnemyLayout.CharmEffect].Active = true),
        ];
        var targets = statuses.Select((_, i) => range.Target(i % 6 * 16 - 40, i < 6 ? 13 : -13)).ToList();
        foreach (var ((name, apply), target) in statuses.Zip(targets))
        {
            Label(name, target.Position - new Vector2(0, 7));
            apply(target);
        }
        host.Seconds(0.66f);
    }

    private static void Label(string text, Vector2 position) =>
        Scene.Add(new Entity(text) { Position = position }).Add(new Label { Text = text, Style = TextStyles.World });
}
