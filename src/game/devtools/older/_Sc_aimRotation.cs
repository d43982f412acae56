/*
 * Turns this entity to the aim read by the root's _Sc_inputManager, then passes the new angle to
 * the root's animation driver if it has one.
 */
namespace Korvan.Game;

/// <summary>The older controller's aim: at once toward the mouse, or smoothly along the stick.</summary>
public sealed class _Sc_aimRotation : Component
{
    public float offset;
    public float turnSpeed;

    protected override void OnFrame()
    {
        var input = Entity.Root.Require<_Sc_inputManager>();
        var aim = input.keyboard ? input.aimVector : new(input.aimH, input.aimV);
        // Without aim input, such as when the mouse rests, the last angle stays and the driver is
        // not called.
        if (aim == Vector2.Zero)
            return;
        Entity.Angle = input.keyboard
            ? (Camera.Main!.ScreenToWorld(Input.MousePosition) - Position).Angle() + offset
            : Maths.LerpAngle(Entity.Angle, aim.Angle(), turnSpeed * Time.Delta);

        var driver = Entity.Root.Get<_Sc_playerAnimState>();
        driver?.changeFacingDirection(Entity.Angle);
        driver?.changeFacingDirectionArme(Entity.Angle);
    }
}
