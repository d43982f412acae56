using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

// The second body: she shells the walls, stings through the floor, and pounces.
public sealed partial class VirivavoFight
{
    private Node ScorpionAttacks() =>
        OneOf(("laser shells", LaserShells()), ("twin orbs", TwinOrbs()), ("tail", Tail()), ("stomp", Stomp()));

    private Node LaserShells()
    {
        var fire = brain.FireNew(
            new(1, Speed: 60)
            {
                Range = 400,
                Sound = Sounds.StarLaunch,
                Tune = gun => (gun.isMaghTwinlaser, gun.destroyOnEnemy) = (true, false),
            }
        );
        var line = body.Marker.AddChild("Cannon's line").AsWallLine(body.Aim);
        var shell = Finally(
            () => line.manualStart(active: false),
            new BDT_LineRendActivation { lineRend = line, setColor = true },
            new BDT_LineRendActivation { lineRend = line },
            Announce(Scorpion, "canonStartup"),
            brain.Locked(
                new BDT_LineRendActivation
                {
                    lineRend = line,
                    setColor = true,
                    goRed = true,
                },
                Delay(0.3f),
                State(Scorpion, "canonLoop"),
                fire,
                Shake(1)
            )
        );
        return Sequence(Repeat(3, shell, Delay(Recovery)), Hold(Scorpion, "canonRecover", 2 * Recovery));
    }

    private Node TwinOrbs()
    {
        Node Lob(int orbs) =>
            Launch(
                Scorpion,
                "orbStartup",
                "orbLoop",
                new(orbs, 80, 26)
                {
                    Range = 26,
                    Sound = Sounds.StarLaunch,
                    Tune = gun => (gun.isMaghTwinOrb, gun.destroyOnEnemy) = (true, false),
                }
            );

        return Sequence(Lob(2), Lob(1), Hold(Scorpion, "orbRecover", 3 * Recovery));
    }

    private Node Tail() =>
        Sequence(
            Sound(Sounds.EnemyBurrow),
            Hold(Scorpion, "tailStartup", WindUp),
            State(Scorpion, "tailLoop"),
            Repeat(4, Strike(VirivavoPools.Tail), Delay(0.6f)),
            Strike(VirivavoPools.Tail, last: true),
            Delay(3),
            Hold(Scorpion, "tailRecover", Recovery)
        );

    private Node Stomp()
    {
        var pounce = Sequence(
            Strike(VirivavoPools.Stomp),
            ReadPosition(brain.Target, brain.Spot),
            Sound(Sounds.EnemyGrowl),
            Hold(Scorpion, "stompStartup", WindUp),
            State(Scorpion, "stompLoop"),
            Sound(Sounds.EnemyJump),
            brain.LeapToSpot(Virivavo.LeapSeconds),
            State(Scorpion, "stompRecover"),
            brain.FireNew(Volley.Ring(22), Volley.Ring(22, turn: 36)),
            Delay(0.7f)
        );
        return Sequence(
            Repeat(2, pounce),
            Hold(Scorpion, "tailStartup", WindUp),
            Strike(VirivavoPools.TailPlunge),
            Hold(Scorpion, "tailLoop", 1.2f),
            Hold(Scorpion, "tailRecover", Recovery),
            Roam(Scorpion)
        );
    }

    private Node Strike(string pool, bool last = false) =>
        new BDT_SpawnEnemyHitbox
        {
            objectToSpawn = pool,
            target = brain.Target,
            isLastOfSerie = last,
        };
}
