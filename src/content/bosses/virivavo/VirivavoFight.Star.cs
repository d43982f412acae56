using static Korvan.Content.Brain;
using static Korvan.Engine.Nodes;

namespace Korvan.Content;

// The last body: sword, cannon and eye, with hardly a breath between them.
public sealed partial class VirivavoFight
{
    private Node StarAttacks(_Sc_DedavuRandomLasers eye) =>
        OneOf(
            ("sword", Sword()),
            ("star cannon", StarCannon()),
            ("eye", Glare(eye)),
            ("shotgun", Shotgun()),
            (
                "constellation",
                Sequence(Hold(Star, "tching", WindUp), State(Star, "eyeLoop"), Constellation(VirivavoPools.Shuriken))
            )
        );

    private Node Sword()
    {
        var swing = Sequence(
            State(Star, "epeeStartup"),
            Sound(Sounds.BladeSummon),
            brain.Lane(46, WindUp, Delay(WindUp - 0.25f), brain.Locked(Delay(0.25f))),
            State(Star, "epeeLoop"),
            brain.FireNew(Blade(1, leavesSlash: true), Blade(2, leavesSlash: false)),
            Shake(1),
            Delay(0.4f)
        );
        return Sequence(Repeat(3, swing), Hold(Star, "epeeRecover", Recovery));
    }

    private Node StarCannon()
    {
        Node Shoot(int stars) =>
            Launch(
                Star,
                "canonStartup2",
                "canonLoop2",
                VirivavoPools.Shurikens(stars, step: 70, reach: 30) with
                {
                    Sound = Sounds.StarLaunch,
                }
            );

        return Sequence(Shoot(2), Shoot(3), Hold(Star, "canonRecover2", 2 * Recovery));
    }

    private Node Glare(_Sc_DedavuRandomLasers eye) =>
        Sequence(
            brain.PickMiddle(),
            Glide(Star, 0.8f),
            Sound(Sounds.LaserCharge),
            Hold(Star, "eyeStartup", WindUp),
            State(Star, "eyeLoop"),
            Repeat(2, Parallel(Salvo(eye), brain.FireNew(Volley.Ring(14)))),
            Hold(Star, "eyeRecover", Recovery)
        );

    private Node Shotgun()
    {
        var fire = brain.FireNew(
            new(5, 11)
            {
                Bursts = 3,
                BurstDelay = 0.04f,
                Scatter = 5,
                Range = 60,
                Sound = Sounds.EnemyHeavyShot,
                Tune = pellets => (pellets.hasrandomSpeed, pellets.minSpeed, pellets.maxSpeed) = (true, 22, 34),
            }
        );
        var blast = Sequence(
            brain.PickSpotNearTarget(distance: 32),
            Glide(Star, 0.35f),
            Announce(Star, "shotgunStartup"),
            State(Star, "shotgunLoop"),
            brain.Locked(fire, Shake(1.2f), Delay(0.3f))
        );
        return Sequence(Repeat(3, blast), Hold(Star, "shotgunRecover", Recovery));
    }

    private _Sc_DedavuRandomLasers AddEye()
    {
        var eye = body.Marker.AddChild("Eye", new(0, 4)).AsLaserSalvo(beams: 12);
        eye.delayBetweenRays = 0.06f;
        return eye;
    }
}
