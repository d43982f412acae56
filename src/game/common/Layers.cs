namespace Korvan.Game;

/// <summary>The layers of entities. <see cref="LayerMatrix"/> says which meet, and <see cref="Masks"/> which rays see.</summary>
public static class Layers
{
    /// <summary>Whatever needs no layer, and the stops of patrols and walkways. It meets nearly everything.</summary>
    public const int Default = 0;

    /// <summary>As <see cref="Default"/>, but no ray sees it.</summary>
    public const int IgnoredByRays = LayerMask.IgnoredByRays;

    /// <summary>Drawn by the cameras of the minimap and the full map, and by no other.</summary>
    public const int Map = 3;

    /// <summary>The colliders of the player's bodies.</summary>
    public const int Player = 8;

    /// <summary>The triggers with which the player reaches pickups, coins, chests and machines.</summary>
    public const int PlayerReach = 9;

    /// <summary>The collider by which a trap run knows that the player is inside.</summary>
    public const int PlayerTrap = 10;

    /// <summary>The hurt boxes of enemies, bosses and boss hands.</summary>
    public const int EnemyTrigger = 11;

    /// <summary>The circle that keeps an enemy out of walls and holes, and files it into its room.</summary>
    public const int EnnemyWallBlocker = 12;

    /// <summary>The shots of the player's side, and the blades that ride on them.</summary>
    public const int PlayerProj = 13;

    public const int EnemyProj = 14;

    /// <summary>Contact damage, hit boxes, spikes, enemy beams and boss weapons.</summary>
    public const int EnemyAttack = 15;

    /// <summary>Explosions, lasers, chains, bursts, zones, domes, decoys and what else abilities make.</summary>
    public const int Area = 16;

    /// <summary>Level design that stops bodies and rays and bounces shots: walls, doors and chests.</summary>
    public const int LdObject = 17;

    /// <summary>Stops whatever walks, but not shots or flyers.</summary>
    public const int Hole = 18;

    /// <summary>What shots hit but rays and bounces pass: breakables, barrels, turrets, targets, plants.</summary>
    public const int Prop = 19;

    /// <summary>Triggers that notice but are never shot: rooms, door sets, fight areas, interactions, detectors.</summary>
    public const int Sensor = 20;

    /// <summary>The triggers of pickups, coins and remains.</summary>
    public const int Pickup = 21;

    /// <summary>The solid box that keeps a thrown pickup on the floor.</summary>
    public const int LooseItem = 22;

    /// <summary>A flyer's solid circle, which crosses holes. Its wall blocker is then a trigger.</summary>
    public const int Flyer = 23;

    public const int RailMark = 24;

    /// <summary>The camera's culling collider.</summary>
    public const int CullingLayer = 25;

    /// <summary>The triggers that show a room while the camera's collider is over it.</summary>
    public const int CullingZone = 26;

    /// <summary>The floor round fires and devices, where nothing that is dropped comes to rest and nobody arrives.</summary>
    public const int Bare = 27;

    /// <summary>Meets nothing. The fence within which a boss picks its dashes.</summary>
    public const int BossPen = 28;

    /// <summary>The ground behind furniture, where a figure would seem to stand on it. It stops bodies, but no shots or rays.</summary>
    public const int Lee = 29;
}
