namespace Korvan.Game;

/// <summary>Moves an object to the first (0) or the second (1) of two anchors.</summary>
public sealed class BDT_SetPositionWithAnchor : AiAction
{
    public Entity anchor1 = null!;
    public Entity anchor2 = null!;
    public Entity target = null!;
    public int desiredPosition;

    protected override void Act()
    {
        if (desiredPosition is 0 or 1)
            target.Position = (desiredPosition == 0 ? anchor1 : anchor2).Position;
    }
}
