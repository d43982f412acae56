namespace Korvan.Game;

/// <summary>Asks the room's picker for a new spot, or reads its last one.</summary>
public sealed class BDT_GetRandomPositionInRoom : AiAction
{
    /// <summary>The child of the room that carries the picker.</summary>
    public int hierarchyPosition = 4;
    public bool get;
    public Shared<Vector2> newPosition = Vector2.Zero;

    protected override void Act()
    {
        var picker = Room[hierarchyPosition].Require<_Sc_PickPositionInRoom>();
        if (get)
            newPosition.Value = picker.destinationToGet;
        else
            picker.getRandomPosition();
    }
}
