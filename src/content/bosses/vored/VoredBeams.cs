namespace Korvan.Content;

/// <summary>Vored's lasers: the cross that sweeps around him, and the hands that slide along his walls.</summary>
internal static class VoredBeams
{
    public const float Warning = 1.2f;
    public const float SweepSeconds = 4;
    public const float Linger = 0.4f;
    public const float SlideSeconds = 5;

    private const int SweepingBeams = 4;

    // Slow enough to be outwalked at the far wall.
    private const float SweepSpeed = 24;

    public static Template Sweep =>
        new(
            "Sweeping lasers",
            root =>
            {
                var lasers = root.Add(
                    new _Sc_VoredLasers
                    {
                        laserLayerMask = Masks.EnemyLaser,
                        speedCurve = Curve.Smooth((0, 0), (2, SweepSpeed)),
                        rotationTime = 2,
                        startUpTime = Warning,
                        lifeTime = SweepSeconds,
                        recovery = Linger,
                    }
                );
                for (int i = 0; i < SweepingBeams; i++)
                {
                    var holder = EnemyBody.AddSpoke(root, 360f / SweepingBeams * (i + 0.5f), 5).Parent!;
                    AddParts(holder, VoredLayout.SweepingBeam);
                    lasers.laserTable.Add(new(holder, VoredLayout.SweepingBeam));
                }
            }
        );

    /// <summary>Two hands on the north wall, each over its own half of the room, and one on the west wall.</summary>
    public static _Sc_VoredHandLasers AddHands(Entity boss)
    {
        var hands = boss.AddChild("Hand lasers");
        _Sc_VoredHandLasers.Laser Hand(Vector2 wall, float min, float max)
        {
            bool vertical = wall.Y == 0;
            var slider = hands.AddChild("Wall", wall).AddChild("Slider");
            slider.AddChild("Muzzle").LocalAngle = (-wall).Angle();
            AddParts(slider, VoredLayout.HandBeam);
            foreach (var shown in (ChildPath[])[VoredLayout.HandBeam.MuzzleEffect, VoredLayout.HandBeam.Warnings[0]])
                slider[shown]
                    .AddChild("Hand")
                    .Add(
                        new SpriteRenderer
                        {
                            Sprite = Art.Sprite("weapons/vored-hand"),
                            SortingLayer = SortingLayer.FX,
                            SortingOrder = 20,
                        }
                    )
                    .Entity.Angle = 0;
            return new(slider)
            {
                minPosition = min,
                maxPosition = max,
                vertical = vertical,
                direction = vertical ? Maths.Up : new(1, 0),
            };
        }

        return hands.Add(
            new _Sc_VoredHandLasers
            {
                laserTable = [Hand(new(0, 31), -25, -5), Hand(new(0, 31), 5, 25), Hand(new(-45, 0), -17, 17)],
                laserLayerMask = Masks.EnemyLaser,
                startUpTime = Warning,
                lifeTime = SlideSeconds,
                minSpeed = 8,
                maxSpeed = 15,
            }
        );
    }

    private static void AddParts(Entity holder, VoredLayout.BeamLayout layout)
    {
        holder.Ensure(layout.MuzzleEffect, "Flare").Off().Glow(FxColor.Hostile, 7);
        holder.Ensure(layout.End, "End").AddChild("Burn").Off().Glow(FxColor.Hostile, 12).Flame(FxColor.Fire, 4);
        holder.Ensure(layout.Edge, "Edge").Off().AsEdge(new EdgeCollider { Radius = 0.5f });
        foreach (var (path, line) in layout.Lines.Zip(BeamParts.Lines(width: 2.6f)))
            holder.Ensure(path, "Beam").Off().Add(line).Enabled = true;
        foreach (var path in layout.Warnings)
            holder.Ensure(path, "Warning").Off().Add(BossParts.WarningLine()).Enabled = true;
    }
}
