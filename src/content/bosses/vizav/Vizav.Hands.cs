using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

// The hands that come out of portals, and those that burst from the floor in trails.
public sealed partial class Vizav
{
    private const float HandPortalSize = 11.5f;
    private const float HandRiseSeconds = 0.5f;
    private const float HandSinkSeconds = 0.4f;
    private const float HandPortalSpeed = 15;
    private const float BurrowSeconds = 2.2f;
    private const float BurrowSpeed = 28;
    private const float TrailHandSize = 8;
    private const float TrailHandWarning = 0.7f;
    private const float TrailHandSeconds = 0.5f;

    private static readonly Template TrailHand = EnemyPools
        .Strike("Trail hand", TrailHandSize, TrailHandWarning, HandBurst, Sounds.BossHandMove)
        .With(hand =>
        {
            var strike = hand.Require<_Sc_EnemyAttackHitBox>();
            (strike.lifeTime, strike.selfDesacvtivate, strike.hasScreenShake) = (TrailHandSeconds, false, false);
            var figure = AddHandFigure(hand.AddChild("Figure"), size: 0.62f, riseSeconds: TrailHandWarning + 0.05f);
            hand.Add(new _Sc_zavuvizHandAnimState { skeletonChild = figure });
            hand.Add(
                new _Sc_trailLifeTime { lifeTime = TrailHandWarning + TrailHandSeconds, deathTime = HandSinkSeconds }
            );
        });

    private static Vector2 Prey => Sc_Cerveau.instance.Position;

    /// <summary>Diggers that set out at bearings from the way to the player, turn after them and leave hands behind.</summary>
    private static Template Burrowers(float turnRate, params float[] bearings) =>
        new(
            "Burrowers",
            root =>
            {
                foreach (float bearing in bearings)
                {
                    var digger = root.AddChild("Digger");
                    digger.Add(
                        new _Sc_InstantaiteTrail
                        {
                            prefabToSpawn = TrailHand,
                            timeBetweenSpawn = 0.24f,
                            autoActivate = false,
                        }
                    );
                    void Dig()
                    {
                        digger.Angle = Maths.TurnTowards(
                            digger.Angle,
                            (Prey - digger.Position).Angle(),
                            turnRate * Time.Delta
                        );
                        digger.Position += digger.Right * BurrowSpeed * Time.Delta;
                    }
                    var burrow = Sequence(
                        Do(() => digger.Angle = (Prey - digger.Position).Angle() + bearing),
                        Race(Delay(0.3f), Forever(Do(Dig))),
                        UntilFailure(
                            Not(
                                new BDT_RayCastDetectTag
                                {
                                    spawnPoint = digger,
                                    laserRange = TrailHandSize / 2,
                                    myLayerMask = Masks.Walls,
                                }
                            ),
                            Do(Dig),
                            new BDT_TrailInstantiate { active = true }
                        ),
                        Idle()
                    );
                    var start = Check(() =>
                        !Physics.Ray(
                            digger.Position,
                            (Prey - digger.Position).Normalized().Rotated(bearing),
                            0.3f * BurrowSpeed + 1,
                            Masks.Walls
                        )
                    );
                    digger.Add(
                        new BehaviourTree(_ => Selector(Sequence(start, burrow), Idle())) { TicksItself = true }
                    );
                }
            }
        );

    private static Entity AddHandFigure(Entity figure, float size, float riseSeconds)
    {
        // Only the fingertips show until the last moment.
        var rise = RigClip
            .Keyed("spawn", riseSeconds)
            .Scale(RigClip.Whole, (0, 0.4f, 0), (0.75f, 0.6f, 0.12f), (0.92f, 0.9f, 1.2f), (1, 1, 1));
        var clutch = new RigClip("idle", Move.Idle, 0.9f) { Loop = true }.Turn("hand", (0, -12), (0.5f, 12), (1, -12));
        var sink = RigClip
            .Keyed("death", HandSinkSeconds)
            .Scale(RigClip.Whole, (0, 1, 1), (0.25f, 1, 1.1f), (1, 0.4f, 0));
        figure
            .AddRig(new RigData("creatures/vizav-hand", Motion.Grounded).Clip(rise).Clip(clutch).Clip(sink), size)
            .StartClip = "spawn";
        figure.Animated(Controllers.FollowBools("spawn", "idle", "death").Ignoring("idlePortal"));
        return figure;
    }

    private static void BuildHandPortal(Entity portal)
    {
        AsPortal(portal, HandPortalSize, OnTheFloor, SortingLayer.Ground);
        var timer = portal
            .Ensure(HandPortalLayout.Timer, "Timer")
            .AsZone(HandPortalSize / 2, Layers.IgnoredByRays)
            .Add(
                new _Sc_TimeInPortal
                {
                    timeToSpawn = 0.3f,
                    maxTimeToSpawn = 1.4f,
                    timeBeforeHandIdle = HandRiseSeconds,
                    deathTime = HandSinkSeconds,
                    _portalAnim = AddWarningSign(
                        portal.Ensure(HandPortalLayout.Sign, "Sign"),
                        Vector2.One / OnTheFloor
                    ),
                }
            );
        timer.Entity.Add<BehaviourManualTick>();
        timer.Entity.Add<_Sc_playerTriggerOther>();
        var lure = timer.Entity.Add<_Sc_Bamboozled>();

        AddPortalHand(portal);

        Vector2 Quarry() => lure.leurretarget != null ? lure.leurretarget.Position : Prey;

        // It creeps after the player, or a decoy, until its hand starts to rise.
        portal.Add(
            new BehaviourTree(_ =>
                Sequence(
                    Do(() => timer.canRun = false),
                    Delay(_Sc_portailVizavAnimStateV3.CreateSeconds),
                    new BDT_SetHandState { state = HandStates.Idle },
                    new BDT_ActivatePortalTracking { _timeInPortal = timer },
                    UntilFailure(
                        new BDT_checkRecovery(),
                        Do(() =>
                            portal.Position = Maths.MoveTowards(portal.Position, Quarry(), HandPortalSpeed * Time.Delta)
                        )
                    ),
                    Idle()
                )
            )
        );
    }

    private static void AddPortalHand(Entity portal)
    {
        var figure = AddHandFigure(
            portal.Ensure(HandPortalLayout.HandFigure, "Hand figure").Off(),
            size: 1,
            HandRiseSeconds
        );
        figure.Add(new HiddenHero(figure.Require<Rig>()));
        portal.Add(
            new _Sc_vizavHandAnimState
            {
                skeletonChild = figure,
                handSpawnSound = Sounds.BossHandMove,
                handSpawnSound2 = Sounds.EnemyBurrow,
                handDeathSound = Sounds.EnemyBurrow,
            }
        );
        portal.Add(
            new _Sc_hitEnnemyFeedback
            {
                ennemy = figure,
                shakePower = 0.4f,
                fxSpawnPointOffset = new(0, 6),
            }
        );

        portal.Ensure(HandPortalLayout.Hand, "Hand").Off();
        portal
            .Ensure(HandPortalLayout.Contact, "Grasp")
            .AsZone(3.2f, Layers.EnemyAttack, Tags.ContactDamage)
            .Add(
                new _Sc_enemyContact
                {
                    isHand = true,
                    contactDamage = Balance.Enemies.ShotDamage,
                    S016once = true,
                }
            );
        portal
            .Ensure(HandPortalLayout.HitBox, "Hit box")
            .AsZone(Rect.Around(new(0, 5), new(6, 12)), Layers.EnemyTrigger, Tags.HandBox)
            .Add(new _Sc_VeruvuHandHealthData { damageMultiplicator = 1, infiniteLives = true });
        var numbers = portal.Ensure(HandPortalLayout.DamageNumbers, "Damage numbers");
        numbers.LocalPosition = new(0, 12);
        numbers.AsDamageNumbers();
    }

    private static _Sc_portailVizavAnimStateV3 AddWarningSign(Entity sign, Vector2 scale)
    {
        sign.LocalScale = scale;
        var picture = Art.Sprite("fx/warning-zone");
        var ring = sign.Add(
            new SpriteRenderer
            {
                Sprite = picture,
                Size = picture.SizeAtWidth(HandPortalSize),
                SortingLayer = SortingLayer.Ground,
                SortingOrder = WarningClip.WarningOrder,
            }
        );

        InSight.MarkWarning(sign, HandPortalSize, ring);
        var states = Controllers
            .FollowBools("create", "idle", "open", "close")
            .With("create", ring.Opacity((0, 0), (_Sc_portailVizavAnimStateV3.CreateSeconds, 0.5f)))
            .With("idle", ring.Opacity((0, 0.5f), (0.1f, 0.5f)))
            .With("open", ring.Opacity((0, 1), (0.12f, 0.3f), (0.25f, 1), (0.37f, 0.3f), (HandRiseSeconds, 1)))
            .With("close", ring.Opacity((0, 1), (0.1f, 0)));
        sign.Animated(states);
        return sign.Add<_Sc_portailVizavAnimStateV3>();
    }

    private sealed partial class Fight
    {
        private readonly Shared<bool> allowed = false;

        private Node OpenHand() =>
            Sequence(
                Do(() => held.Value = null),
                new BDT_CreateHand { handSpawnpoint = brain.Target, handSpawned = held },
                Sound(Sounds.EnemySummon)
            );

        private Node Hands() =>
            Sequence(
                brain.Hold("attaque main", WindUpSeconds),
                brain.Drive("attaque main loop"),
                Repeat(3, OpenHand(), Delay(1.5f)),
                brain.Hold("attaque main recover", 0.8f)
            );

        private Node ShootingHands() =>
            Sequence(
                Repeat(
                    4,
                    OpenHand(),
                    brain.Drive("attaque main shoot"),
                    brain.Tell(WindUpSeconds),
                    brain.Drive("attaque main shoot loop"),
                    brain.Fire(Triple),
                    Delay(0.7f)
                ),
                brain.Hold("attaque main shoot recover", 1)
            );

        // The ring below him, from which the diggers set out.
        private void AddBurrowSign()
        {
            var sign = body.Root.Ensure(EnemyLayout.VizavIconDriver, "Burrow sign").Off();
            sign.LocalPosition = body.Feet;
            AddWarningSign(sign, new(1.6f)).callendFx = false;
        }

        /// <param name="holder">The child below which the release puts its diggers.</param>
        private Node Trail(Node release, ChildPath holder) =>
            Sequence(
                Sound(Sounds.EnemyWindUp),
                Showing(
                    body.Root[EnemyLayout.VizavIconDriver],
                    new BDT_portalSetState { stateValue = _Sc_portailVizavAnimStateV3.Open },
                    brain.Hold("attaque main", WindUpSeconds)
                ),
                brain.Drive("pif explo"),
                Sound(Sounds.BossSlam),
                Shake(1.2f),
                Set(allowed, true),
                release,
                Delay(0.5f),
                Sound(Sounds.Quake),
                brain.Hold("attaque main loop", BurrowSeconds - 0.5f),
                new BDT_DestroyAttack { child = body.Root[holder].SiblingIndex },
                brain.Hold("attaque main recover", 0.6f)
            );

        private void RecallHands()
        {
            foreach (var portal in body.Root.GetAllInChildren<_Sc_TimeInPortal>())
            {
                Effects.Play(EffectTags.VizavPortailDeath, portal.Position);
                portal.DesactivateHand(isInstantaneous: true);
            }
            foreach (var holder in body.Root.GetAllInChildren<_Sc_DestroyChild>(includeInactive: true))
                holder.destroyChild();
        }
    }
}
