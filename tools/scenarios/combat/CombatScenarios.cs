/*
 * Lays out chip shots and enemy statuses in front of a still camera, each labelled with its name.
 * The two chip scenarios use BareRange for the room and Lanes for rows of shots built from
 * ChipSamples, while Statuses puts one enemy in a real room for each status. Frame must come
 * before the shots and statuses, since it runs a whole second, in which short-lived ones would be
 * over.
 */
namespace Korvan.Tools;

/// <summary>Chips and statuses side by side, each under its name.</summary>
public static class CombatScenarios
{
    /// <summary>What chips leave along the way and where their shots end.</summary>
    [Scenario("chip-effects")]
    public static void ChipEffects(Host host)
    {
        var range = BareRange(host);
        range.Target(40, 12);
        range.Target(40, -12);

        // Lanes go down from the top by the gap: "field" is at y = 18, "flame" at 9, "side" at 0,
        // "pulsar" at -9 and "grow" at -18.
        Lanes(new(-42, 18), 9, lifeTime: 2, ["field", "flame", "side", "pulsar", "grow"]);
        // The negative lead starts the shot left of its label, so that it ends near it: from x =
        // -16 it flies 60 * 0.25 = 15 units, to -1.
        Lanes(new(-10, 22), 0, lifeTime: 0.25f, ["explode"], lead: -6);
        Lanes(new(-8, 5), 10, lifeTime: 0.06f, ["molotov", "shuriken"]);
        Lanes(new(-8, -16), 0, lifeTime: 0.36f, ["spark"], lead: -16);
        Lanes(new(13, 19), 13, lifeTime: 0.06f, ["lightning", "reverse", "rail"]);

        Label("chain", new(24, -21));
        FiringRange.Fire(ChipSamples.With("chain") with { speed = 4 }, new(14, -18));
        // Called on the second shot, once the first is already in place 16 units away. At speed 4
        // both hardly move before the picture.
        FiringRange
            .Fire(ChipSamples.With("chain") with { speed = 4 }, new(30, -18))
            .ChainBullet(manualChain: false, targetToChain: null);
        Label("cage", new(40, 22));
        Label("rune", new(40, -2));
        // Starts 10 units left of the upper target, which it reaches in about 0.17 seconds, well
        // within the wait below.
        FiringRange.Fire(ChipSamples.With("cage", "rune"), new(30, 12));
        // Outlasts the lifetimes of 0.06, 0.25 and 0.36, so those shots have ended and what they
        // leave can be seen, while the first group, with a lifetime of 2, can still be flying.
        host.Seconds(0.42f);
    }

    /// <summary>Every behaviour's shot in flight.</summary>
    [Scenario("chip-shots")]
    public static void ChipShots(Host host)
    {
        // Out of sight: a shot homes only while there is something to home in on.
        BareRange(host).Target(0, 200);
        // Columns stand 22 units apart from x = -38, so the fourth is at 28. The eleventh lane of
        // a column is at y = 19 - 42 = -23.
        foreach (var (column, chips) in ChipSamples.ByName.Keys.Chunk(11).Index())
            Lanes(new(column * 22 - 38, 19), 4.2f, lifeTime: 2, chips, lead: 12);
        host.Frames(2);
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
            ("curse", e => e.ApplyCurse(5, 0, shareAfflictSent: false)),
            ("brand", e => e.brandEnemy(active: true)),
            ("pinata", e => e.SetAsPinata(5, active: true)),
            ("radioactive", e => e.applyRadioActive()),
            ("shock", e => e.Electrochoc()),
            ("impious", e => e.DealImpiousDamage(10)),
            ("burning", e => _Sc_FlameTrailManager.instance.LayFlame(e.Position - new Vector2(0, 3))),
            ("charm", e => e.State!.setAsCharmed(noTimer: false)),
        ];
        // Two rows of six around the player, 12 units apart: i = 7 stands at (-18, -11). ToList
        // adds all the enemies now. Left lazy, they would be added one by one in the loop below,
        // after Frame.
        var targets = statuses
            .Select((_, i) => arena.AddEnemy(Roster.Cantor, new(i % 6 * 12 - 30, i < 6 ? 10 : -11), awake: false))
            .ToList();
        Frame(host, arena.Player.Position);
        foreach (var ((name, apply), target) in statuses.Zip(targets))
        {
            Label(name, target.Position - new Vector2(0, 7));
            apply(target);
        }
        host.Seconds(0.66f);
    }

    /// <summary>The range under a still camera, with the pilot out of the way.</summary>
    private static FiringRange BareRange(Host host)
    {
        var range = new FiringRange(host);
        host.MovePlayer(new(0, -28));
        Frame(host, Vector2.Zero);
        return range;
    }

    /// <summary>Fires one shot for each chip, side by side from the top down, each beside its name.</summary>
    private static void Lanes(Vector2 top, float gap, float lifeTime, string[] chips, float lead = 5)
    {
        foreach (var (lane, chip) in chips.Index())
        {
            var start = top - new Vector2(0, lane * gap);
            Label(chip, start);
            // Sets the lifetime last, so it replaces the one from the sample.
            FiringRange.Fire(ChipSamples.With(chip) with { lifeTime = lifeTime }, start + new Vector2(lead, 0));
        }
    }

    /// <summary>Holds the camera still over a place, with nothing in front of the picture.</summary>
    private static void Frame(Host host, Vector2 centre)
    {
        foreach (var canvas in Scene.All<Canvas>().Where(canvas => !canvas.InWorld))
            canvas.Enabled = false;
        // The camera's own script is stopped before the camera is placed, so that it does not move
        // it away again.
        _Sc_camera.instance.Enabled = false;
        (Camera.Main!.Position, Camera.Main.Size) = (centre, 30);
        host.Seconds(1);
    }

    private static void Label(string text, Vector2 position) =>
        Scene.Add(new Entity(text) { Position = position }).Add(new Label { Text = text, Style = TextStyles.World });
}
