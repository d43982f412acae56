namespace Korvan.Content;

/// <summary>The crystal in which Virivavo waits, with the three moons that keep it shut.</summary>
public static class VirivavoCrystal
{
    /// <summary>From the first crack to the burst.</summary>
    private const float CrackingSeconds = 2.05f;

    private static readonly Vector2 Heart = new(0, 14);
    private static readonly Vector2[] Moons = [new(-14, 12), new(14, 12), new(0, 31)];

    public static Template Template => new("Virivavo's crystal", Build);

    private static void Build(Entity root)
    {
        var crystal = root.AddChild("Crystal");
        crystal.AddRig(Stone());
        foreach (var place in Moons)
            root.AddChild("Moon", place).AddRig(new RigData("engine/crystal-satellite", Motion.Hovering));
        var light = root.AddChild("Light", Heart / 2);
        light.Add(
            new Light
            {
                Color = FxColor.Arcane,
                Radius = 34,
                Pool = 0.25f,
            }
        );
        InSight.Mark(light, Seen.Landmark, new(-8, -7, 16, 40));
        var shadow = root.AddChild("Shadow").Shadow(24);
        shadow.Animated(Waiting(new Clip().Scale(shadow, (0, 1), (CrackingSeconds, 1), (2.2f, 0))));

        var cradle = root.AddChild("Cradle", new(0, -0.5f));
        var husk = cradle.Ensure(_Sc_VirivavoCrystalManager.Husk, "Husk");
        husk.AddRig(Husk());
        husk.Animated(Controllers.FollowBools("idle", "spawn"));
        husk.Add<_Sc_VirivavoCrystalAnimState>();
        var manager = cradle.Add(new _Sc_VirivavoCrystalManager { spawnFxAnchor = cradle.AddChild("Heart", Heart) });

        var states = Controllers.FollowBools("idle", "spawn");
        states.AddLayer().State("whole").To("breaking", When.True("spawn"));
        states
            .Layers[^1]
            .State("breaking")
            .Plays(
                new Clip(CrackingSeconds).Event(
                    CrackingSeconds - _Sc_VirivavoCrystalManager.BreakSeconds,
                    manager.manualStart
                )
            );
        crystal.Animated(states);

        _Sc_ParticleManager Strain(int moon) =>
            root.AddChild("Strain", Moons[moon])
                .Off()
                .Lightning(FxColor.Hostile, 17, 2.5f)
                .Shifted(late => late.Explosion(FxColor.Gold, 13).Debris(FxColor.Gold, 16), delay: 2.5f)
                .Add<_Sc_ParticleManager>();

        root.Add(
            new _Sc_VirivavoSpawnObject
            {
                satelliteFx1 = Strain(0),
                satelliteFx2 = Strain(1),
                satelliteFx3 = Strain(2),
                spawnFx = root.AddChild("Cracking", Heart)
                    .Off()
                    .Charge(FxColor.Hostile, 46, CrackingSeconds)
                    .Add<_Sc_ParticleManager>(),
            }
        );
    }

    private static AnimatorController Waiting(Clip spawn) =>
        Controllers.FollowBools("idle", "spawn").With("idle", new Clip(1)).With("spawn", spawn);

    private static RigData Stone() =>
        new RigData("engine/crystal", Motion.Grounded)
            .Clip(new RigClip("idle", Move.Still, 1).Fade("cracks", (0, 0), (1, 0)))
            .Clip(
                RigClip
                    .Keyed("spawn", CrackingSeconds + 0.05f)
                    .Fade("cracks", (0, 0), (0.2f, 1))
                    .Scale(RigClip.Whole, (0, 1), (0.97f, 1.1f), (1, 0))
            );

    private static RigData Husk() =>
        new RigData("engine/crystal-husk", Motion.Grounded)
            .Clip("idle", Move.Still)
            .Clip(
                RigClip
                    .Keyed("spawn", _Sc_VirivavoCrystalManager.BreakSeconds + 0.2f)
                    .Turn("petal-left", (0, 0), (0.85f, -12), (1, -60))
                    .Turn("petal-right", (0, 0), (0.85f, 12), (1, 60))
                    // Nothing blocks the way there afterwards, so nothing may seem to.
                    .Fade(RigClip.Whole, (0, 1), (0.88f, 1), (1, 0))
            );
}
