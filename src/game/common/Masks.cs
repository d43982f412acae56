namespace Korvan.Game;

/// <summary>What each kind of ray sees. None holds its caster's own layers: a ray hits a collider that it starts in.</summary>
public static class Masks
{
    public static readonly LayerMask Walls = LayerMask.Of(Layers.LdObject);
    public static readonly LayerMask Holes = LayerMask.Of(Layers.Hole);

    /// <summary>What no body passes, not even one that flies.</summary>
    public static readonly LayerMask Bodies = Walls | LayerMask.Of(Layers.Lee);
    public static readonly LayerMask Enemies = LayerMask.Of(Layers.EnemyTrigger);
    public static readonly LayerMask Player = LayerMask.Of(Layers.Player);

    /// <summary>What cannot be walked through: for destinations, dashes and the spot of a mass grave.</summary>
    public static readonly LayerMask Obstacles = Bodies | Holes;

    /// <summary>What an enemy would stand in.</summary>
    public static readonly LayerMask Standing = Obstacles | LayerMask.Of(Layers.Prop);
    public static readonly LayerMask Furniture = LayerMask.Of(Layers.Lee);
    public static readonly LayerMask Bare = LayerMask.Of(Layers.Bare);

    /// <summary>An enemy's line of sight: the player, or the wall before.</summary>
    public static readonly LayerMask Sight = Walls | Player;

    public static readonly LayerMask Aim = Walls | Enemies;
    public static readonly LayerMask Laser = Walls | Enemies;
    public static readonly LayerMask GhostLaser = Walls;
    public static readonly LayerMask EnemyLaser = Walls;
    public static readonly LayerMask WarningLine = Walls;
    public static readonly LayerMask Bounce = Walls;
    public static readonly LayerMask BounceOffEnemies = Walls | Enemies;
    public static readonly LayerMask Rail = LayerMask.Of(Layers.RailMark);
    public static readonly LayerMask Stops = LayerMask.Of(Layers.Default);
}
