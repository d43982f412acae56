namespace Korvan.Game;

/// <summary>Reads where the last shot that hit the enemy ended.</summary>
public sealed class BDT_GetLastProjPosition : AiAction
{
    public Shared<Vector2> newPosition = Vector2.Zero;

    protected override void Act() => newPosition.Value = Health.lastProjectileDeathPosition;
}
