namespace Korvan.Game;

/// <summary>Gives a box collider one of a table of places and shapes.</summary>
public sealed class BDT_setBoxCollider2D : AiAction
{
    public BoxCollider? colliderToSet;
    public List<boxprofile> profileTable = [];
    public int profileToUSe;

    protected override void Act()
    {
        if (colliderToSet != null)
            (colliderToSet.Entity.LocalPosition, colliderToSet.Offset, colliderToSet.Size) = profileTable[profileToUSe];
    }

    /// <summary>The local place of the collider's object, and the collider's shape.</summary>
    public sealed record boxprofile(Vector2 position, Vector2 offset, Vector2 size);
}
