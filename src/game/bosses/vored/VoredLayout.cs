namespace Korvan.Game;

/// <summary>The children of Vored's weapons and beams.</summary>
public static class VoredLayout
{
    /// <summary>The children of the espadon.</summary>
    public static class Espadon
    {
        public static readonly ChildPath Pivot = new(0);
        public static readonly ChildPath Edge = new(0, 0, 1);
        public static readonly ChildPath Skeleton = new(1);
        public static readonly ChildPath VanishPoint = new(1, 0);
    }

    /// <summary>The children of the sword.</summary>
    public static class Sword
    {
        public static readonly ChildPath Flash = new(0);
        public static readonly ChildPath Edge = new(1);
        public static readonly ChildPath GunPivot = new(2);
        public static readonly ChildPath Skeleton = new(3);
    }

    /// <summary>In the second phase the hammer is a pair of fists, which have a point each.</summary>
    public static class Hammer
    {
        public static readonly ChildPath LeftImpact = new(0, 0);
        public static readonly ChildPath RightImpact = new(0, 1);
        public static readonly ChildPath Edge = new(2);
        public static readonly ChildPath Skeleton = new(4);
        public static readonly ChildPath LeftVanishPoint = new(5);
        public static readonly ChildPath RightVanishPoint = new(6);
    }

    /// <summary>The children of a weapon that falls from above.</summary>
    public static class FallenWeapon
    {
        public static readonly ChildPath Marker = new(0);
        public static readonly ChildPath Edge = new(1);
    }

    /// <summary>A sweeping beam's parts all hang from its muzzle.</summary>
    public static readonly BeamLayout SweepingBeam = new(
        MuzzleEffect: new(0, 3),
        End: new(0, 2),
        Edge: new(0, 1),
        Lines: [new(0, 0), new(0, 4), new(0, 5)],
        Warnings: [new(0, 6), new(0, 7)]
    );

    public static readonly BeamLayout HandBeam = new(
        MuzzleEffect: new(0, 0),
        End: new(1),
        Edge: new(2),
        Lines: [new(3), new(4), new(5)],
        Warnings: [new(6)]
    );

    /// <summary>Paths from a beam's holder, whose first child is the muzzle. The end's first child is its effect.</summary>
    public sealed record BeamLayout(
        ChildPath MuzzleEffect,
        ChildPath End,
        ChildPath Edge,
        ChildPath[] Lines,
        ChildPath[] Warnings
    );
}
