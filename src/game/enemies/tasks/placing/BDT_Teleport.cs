namespace Korvan.Game;

/// <summary>Moves the enemy to an object or a point, with a punch of its skeleton if asked.</summary>
public sealed class BDT_Teleport : PunchTask
{
    public bool useAGameObject = true;
    public Shared<Entity?> destination = new();
    public Shared<Vector2> destinationPosition = Vector2.Zero;
    public bool addPunchScaleEffect;

    protected override bool Holds()
    {
        if (useAGameObject && destination.Value == null)
            return false;
        Physics.Teleport(Owner, useAGameObject ? destination.Value!.Position : destinationPosition.Value);
        if (addPunchScaleEffect)
            Punch();
        return true;
    }
}
