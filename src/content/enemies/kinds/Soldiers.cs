using static Korvan.Content.Balance.Enemies;
using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

/// <summary>The drilled kinds, which aim well and dash out of trouble.</summary>
public static partial class Soldiers
{
    /// <summary>Fires short aimed bursts on the march, and dashes out when it is cornered.</summary>
    /// <param name="rest">Seconds between bursts.</param>
    public static Enemy Legionary(string name, int shots, float shotSpeed, float rest)
    {
        const float Spacing = 6.5f;
        return Enemy
            .Walker(name, 45, RegularSpeed)
            .Rig(5.5f, 7.5f)
            .Timing(0.5f, 0.3f)
            .MadeOf(Substance.Stone)
            .Gun(new(1, Speed: shotSpeed) { Bursts = shots, BurstDelay = Spacing / shotSpeed })
            .With(body => body.Death.isSoldier = true)
            .Tree(brain =>
                Sequence(
                    Succeed(Cornered(brain), brain.Walk(), brain.DashToSpot()),
                    brain.KeepAway(12),
                    brain.CloseIn(34),
                    brain.Attack(brain.Fire(0)),
                    brain.Wander(rest)
                )
            );
    }

    /// <summary>The target is close and the way back is a wall. Picks a way out to the side.</summary>
    private static Node Cornered(Brain brain)
    {
        const float Room = 13;
        Heading Way(float angle)
        {
            var end = EnemyBody.AddSpoke(brain.Body.Aim, angle, Room);
            return new(end.Parent!, end);
        }
        return new BDT_CheckFrontWallClose
        {
            target = brain.Target,
            minDistance = 15,
            moveSpawnPointFront = Way(180).spawnPoint,
            directionTable = [Way(100), Way(-100), Way(60), Way(-60)],
            backDashPosition = brain.Spot,
            movelaserRange = Room,
            myLayerMask = Masks.Obstacles,
            tagToDetect = Tags.Wall,
            tagToDetect2 = Tags.Hole,
        };
    }
}
