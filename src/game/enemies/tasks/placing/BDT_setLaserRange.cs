namespace Korvan.Game;

/// <summary>Moves a laser's end to its anchor.</summary>
public sealed class BDT_setLaserRange : AiAction
{
    public Entity anchor1 = null!;
    public Entity target = null!;

    protected override void Act() => target.Position = anchor1.Position;
}
