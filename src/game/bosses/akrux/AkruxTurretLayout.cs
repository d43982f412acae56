namespace Korvan.Game;

/// <summary>The children of one of Akrux's turrets.</summary>
public static class AkruxTurretLayout
{
    /// <summary>Spins, and carries the beam's collider.</summary>
    public static readonly ChildPath Pivot = new(1);
    public static readonly ChildPath Muzzle = new(1, 0);

    /// <summary>Is kept where the beam meets the wall.</summary>
    public static readonly ChildPath BeamEnd = new(1, 1);
    public static readonly ChildPath Skeleton = new(2);
}
