namespace Korvan.Game;

/// <summary>The places of Intios's turrets. One that has a child holds a living turret.</summary>
public static class TurretAnchors
{
    public const int MostTurrets = 2;

    public static List<Entity> Taken() =>
        Scene.AllByTag(Tags.TourellePhase1).FindAll(static anchor => anchor.ChildCount > 0);

    public static List<Entity> Free() =>
        Scene.AllByTag(Tags.TourellePhase1).FindAll(static anchor => anchor.ChildCount == 0);
}
