namespace Korvan.Game;

/// <summary>Asks for a charge's offset when the gun is nearly level.</summary>
public sealed class BDT_setPositionOffset : AiAction
{
    public Entity? gun;
    public float correctionWindow = 30;
    public Shared<Entity?> playerTarget = new();
    public Shared<bool> useOffset = false;

    protected override void Act() =>
        useOffset.Value =
            playerTarget.Value != null
            && gun != null
            && MathF.Abs(gun.Angle > 90 ? 180 - gun.Angle : gun.Angle) < correctionWindow;
}
