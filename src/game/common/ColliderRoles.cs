namespace Korvan.Game;

/// <summary>Says whose a collider is.</summary>
public static class ColliderRoles
{
    /// <summary>Whether it is the hit circle of the pilot or of the Korvan.</summary>
    public static bool IsPlayer(this Collider collider) => collider.Entity.Tag == Tags.Player;
}
