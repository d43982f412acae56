using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

/// <summary>Virivavo's tree, with the guns and warnings that its attacks need: each body has a third of her health.</summary>
public sealed partial class VirivavoFight(Brain brain)
{
    private const int Regent = 1;
    private const int Scorpion = 2;
    private const int Star = 3;
    private const float ScorpionHealth = 2 / 3f;
    private const float StarHealth = 1 / 3f;
    private const float WindUp = Virivavo.WindUp;
    private const float Recovery = 0.5f;
    private const float MorphSeconds = 5.75f;

    private readonly EnemyBody body = brain.Body;
    private readonly Shared<Entity?> point = brain.Variables.Entity("patrolPoint");

    private _Sc_virivavoAnimState Driver => body.Root.Require<_Sc_virivavoAnimState>();

    public Node Tree()
    {
        var cleavers = AddCleavers();
        var shurikens = AddShurikens();
        var eye = AddEye();

        // The first body's shadow goes with that body.
        var shadow = body.Root[EnemyLayout.Skeleton].AddChild("Shadow").Off().Shadow(28, body.Look.Ground);
        Node Dress(int phase) => Do(() => (cleavers.Entity.Active, shadow.Active) = (phase == Regent, phase > Regent));
        Node ClearField() =>
            Sequence(
                new BDT_CallMinions { isCancel = true },
                new BDT_CallRockets { isCancel = true },
                new BDT_clearSatelites
                {
                    isVirivavo = true,
                    idToSend = _Sc_BossSateliteLists.Minions,
                    _dedavuRandomLasers = eye,
                },
                Do(shurikens.Cancel),
                // A blade that is taken away still leaves its slash, a moment later.
                Repeat(2, ClearHazards(), Delay(0.1f))
            );

        var entrance = Entrance(Dress);

        // Lest heavy fire skip the scorpion, the regent gives way in mid-attack, and the scorpion attacks at least once.
        Shared<bool> hasStung = false;
        var regentSpent = UntilSuccess(
            Check(() => body.Health.currentHealth <= (int)(ScorpionHealth * body.Health.MaxHealth))
        );
        var fight = Selector(
            brain.OnceBelow(
                ScorpionHealth,
                "becomes the scorpion",
                Set(hasStung, false),
                Morph(Regent, "chargeLoop", ClearField(), Dress)
            ),
            Sequence(
                Is(hasStung),
                brain.OnceBelow(StarHealth, "becomes the star", Morph(Scorpion, "switchBack", ClearField(), Dress))
            ),
            Sequence(Wears(Regent), Race(regentSpent, Round(Regent, RegentAttacks(cleavers), "idle", rest: 0.5f))),
            Sequence(Wears(Scorpion), Round(Scorpion, ScorpionAttacks(), "idle2", rest: 0.4f), Set(hasStung, true)),
            Sequence(Wears(Star), Round(Star, StarAttacks(eye), "idle3", rest: 0.2f))
        );
        return brain.BossFight(entrance, fight, Death(ClearField(), Dress));
    }

    private Node Entrance(Func<int, Node> dress) =>
        Sequence(
            Do(() => body.Root[EnemyLayout.Skeleton].Active = true),
            dress(0),
            new BDT_VirivavoChangeSkin { reset = true },
            State(Regent, "staticSpawn"),
            new _Sc_SetSarcophage { bossId = (int)BossId.Virivavo },
            Sound(Sounds.Quake),
            Delay(_Sc_VirivavoSpawnObject.SecondsToBurst),
            brain.Reveal(),
            dress(Regent),
            Sound(Sounds.Shatter),
            Sound(Sounds.VirivavoCry),
            Hold(Regent, "spawnRecover", 1.1f),
            State(Regent, "idle")
        );

    private Node Morph(int from, string convulsion, Node clearField, Func<int, Node> dress) =>
        Sequence(
            Do(() => body.HurtBox.Enabled = false),
            Do(() => body.Guns.ForEach(static gun => gun.isDead = true)),
            clearField,
            brain.PickMiddle(),
            Glide(from, 0.8f),
            State(from, convulsion),
            new BDT_virivavoTransfoFeedback(),
            brain.Omen(VirivavoPools.Morph, body.Marker),
            Sound(Sounds.BossPhase),
            Delay(VirivavoPools.SecondsToMorph),
            Become(from + 1),
            dress(from + 1),
            Sound(Sounds.Shatter),
            Sound(Sounds.VirivavoCry),
            Delay(MorphSeconds - VirivavoPools.SecondsToMorph),
            Do(() => body.Guns.ForEach(static gun => gun.Revive())),
            Do(() => body.HurtBox.Enabled = !body.Death.alreadyDead)
        );

    /// <summary>Whichever body is struck down, it is the star that dies.</summary>
    private Node Death(Node clearField, Func<int, Node> dress) =>
        Sequence(
            Selector(Wears(Star), Become(Star)),
            dress(Star),
            State(Star, "death"),
            new BDT_virivavoTransfoFeedback { isDeath = true },
            Effect(VirivavoPools.Death, body.Marker),
            clearField,
            Delay(_Sc_VirivavoDeathFeedback.SecondsToBlast - 0.3f),
            Sound(Sounds.ExplosionLarge),
            // The blast hands over to the first body, which is hidden but would still cast its shadow.
            UntilSuccess(Wears(Regent)),
            Do(Driver.disableComponents)
        );

    private static Node State(int phase, string name) =>
        new BDT_virivavoSetState { state = _Sc_virivavoAnimState.ValueOf(phase, name) };

    private static Node Hold(int phase, string name, float seconds) => Sequence(State(phase, name), Delay(seconds));

    private static Node Become(int phase) => new BDT_VirivavoChangeSkin { changePhase = true, phase = phase };

    private Node Wears(int phase) => Check(() => Driver.currentPhase == phase);

    private Node Round(int phase, Node attack, string idle, float rest) =>
        Sequence(Succeed(attack), Hold(phase, idle, rest), Succeed(Chance(0.6f), Roam(phase)));

    private Node Glide(int phase, float seconds) =>
        Sequence(State(phase, phase == Regent ? "walk" : $"walk{phase}"), brain.LeapToSpot(seconds));

    private Node Roam(int phase) => Sequence(brain.PickPatrolPoint(point), Glide(phase, 1.3f));

    private Node Launch(int phase, string startUp, string pose, Volley volley) =>
        Sequence(Announce(phase, startUp), State(phase, pose), brain.FireNew(volley), Delay(0.8f));

    /// <summary>Winds up with a gleam at the muzzle.</summary>
    private Node Announce(int phase, string startUp, float seconds = WindUp) =>
        Sequence(State(phase, startUp), brain.Tell(seconds, Sounds.StarCharge));
}
