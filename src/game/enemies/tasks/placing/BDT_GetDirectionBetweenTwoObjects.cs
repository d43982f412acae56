namespace Korvan.Game;

/// <summary>Writes whether one object is to the right of another.</summary>
public sealed class BDT_GetDirectionBetweenTwoObjects : AiAction
{
    public Entity origin = null!;
    public Entity target = null!;
    public Shared<bool> directionBool = new();

    protected override void Act() => directionBool.Value = target.Position.X > origin.Position.X;
}
