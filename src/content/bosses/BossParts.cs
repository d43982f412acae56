namespace Korvan.Content;

/// <summary>Turns an enemy into a boss or a mini-boss, and adds the parts that several of them have.</summary>
public static class BossParts
{
    private const float EntranceZoom = 34;

    /// <summary>How far up a boss the camera looks, or its head would be out of the picture when the player is far below.</summary>
    private const float FaceShare = 0.4f;
    private const float LineWidth = 1;

    /// <summary>The scale with which a boss takes a hit.</summary>
    public static readonly Vector2 Flinch = new(1.025f, 0.975f);

    /// <summary>A beam is announced in two steps: in yellow, and in the colour of danger when it is about to fire.</summary>
    public static readonly LineLook Warning = BeamLooks.Announcing;
    public static readonly LineLook LastWarning = BeamLooks.Firing;

    /// <summary>Give it a tree made by <see cref="Brain.BossFight"/>. Call this before adding guns.</summary>
    /// <param name="entranceSeconds">For how long the player is held while the camera shows the boss.</param>
    /// <param name="deathSeconds">For how long it stays after its death. Its reward needs more than 1.6.</param>
    public static Enemy AsBoss(this Enemy kind, BossId id, float entranceSeconds, float deathSeconds) =>
        kind.Boss((int)id, deathSeconds)
            .With(body =>
            {
                var area = body.FightArea;
                (area.timeZoom, area.delayBossHealth, area.bossZoom) = (
                    entranceSeconds,
                    MathF.Max(0, entranceSeconds - 0.5f),
                    EntranceZoom
                );
                if (id <= BossId.Virivavo)
                    area.bossMusic = Music.Boss((int)id);
                // A large figure under constant fire would never stand still.
                (body.Feedback.hitScale, body.Feedback.shakePower) = (Flinch, 0.25f);
                (body.Feedback.offsetMin, body.Feedback.offsetMax) = (-body.Look.Width / 4, body.Look.Width / 4);
                area.targetToSend = body.Marker.AddChild("Face", FaceShare * body.Head);
                body.Health.personalMark = body.Health.disjointedHitSpawnPoint = body.Marker.AddChild(
                    "Middle",
                    (body.Feet + body.Head) / 2
                );
                body.Death.keyPrefab = body.Death.ctPrefab = null;
                var demise = body.Root.Add(new BossDemise(body.Death));
                var spacing = body.Presence.Footing.Require<Spacing>();
                (spacing.IsBoss, spacing.Figure) = (true, () => demise.Figure);
                var arriving = body.Figure;
                body.Figure = () => demise.Figure ?? arriving();
            });

    /// <summary>Give it a tree made by <see cref="Brain.MiniBossFight"/>.</summary>
    public static Enemy AsMiniBoss(this Enemy kind, BossId id) =>
        kind.AsBoss(id, _Sc_miniBossDeathFeedBack.ArrivalSeconds + 0.3f, _Sc_miniBossDeathFeedBack.DeathSeconds)
            .With(body =>
            {
                var spawn = body.Spawn;
                (spawn.isAkrux, spawn.isZibal, spawn.isAzimech) = (
                    id == BossId.Akrux,
                    id == BossId.Zibal,
                    id == BossId.Azimech
                );
                body.Death.xpToGive = Balance.Experience.MiniBoss;
                body.FightArea.isDemiBoss = true;
                body
                    .Root.Add(new _Sc_miniBossDeathFeedBack { skel = body.Skeleton, spawnPoint = body.Root })
                    .Arriving += body.Ghost.Rise;
            });

    /// <summary>Makes an object a salvo of beams, each from its own arm. Tune the rest on the result.</summary>
    public static _Sc_DedavuRandomLasers AsLaserSalvo(this Entity holder, int beams)
    {
        var salvo = new _Sc_DedavuRandomLasers
        {
            hasRandomPosition = false,
            startUpFx = 0.3f,
            startUpShoot = 0.8f,
            delayBetweenRays = 0.1f,
            ldLayer = Masks.EnemyLaser,
            yellowmat = Warning,
            redMat = LastWarning,
            useSound = true,
            shootSound = Sounds.BossSalvo,
        };
        for (int i = 0; i < beams; i++)
        {
            var origin = holder.AddChild("Arm").AddChild("Origin");
            origin.Add(WarningLine());
            origin.AddChild("Warning's bounce");
            origin.AddChild("Beam's bounce");
            salvo.lasers.Add(new(origin));
        }
        return holder.Add(salvo);
    }

    /// <summary>Makes an object a warning line that runs along an origin's right axis up to the wall.</summary>
    public static _Sc_LineRendSet AsWallLine(this Entity holder, Entity origin) =>
        holder.Add(
            new _Sc_LineRendSet
            {
                laserlayerMask = Masks.Walls,
                origin = origin,
                target = holder.AddChild("Wall"),
                line = holder.Add(WarningLine()),
                yellowmat = Warning,
                redMat = LastWarning,
            }
        );

    public static LineRenderer WarningLine() =>
        new()
        {
            Look = Warning,
            Width = LineWidth,
            SortingLayer = SortingLayer.Ground,
            Enabled = false,
        };

    /// <summary>Makes an object the area in which a boss picks its spots, each at least so far from the last.</summary>
    public static _Sc_RandomPositionInCircle AsDestinationArea(this Entity holder, Vector2 reach, Vector2 apart) =>
        holder.Add(
            new _Sc_RandomPositionInCircle
            {
                prefabToSpawn = new("Destination", marker => marker.Add(new Expiry { Seconds = 10 })),
                xInterval = reach.X,
                yInterval = reach.Y,
                offsetX = apart.X,
                offsetY = apart.Y,
            }
        );
}
