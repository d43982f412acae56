/*
 * Pushes the body toward the movement input at each step, and tells the animation whether there is
 * any.
 */
namespace Korvan.Game;

/// <summary>The older controller's mover.</summary>
public sealed class _Sc_playerMovements : Component
{
    public float moveSpeed;
    public bool stopReceive;

    private _Sc_dash _sc_dash => Require<_Sc_dash>();

    protected override void OnStep()
    {
        var input = Require<_Sc_inputManager>();
        // Normalising gives a diagonal the same force as a straight line: (1, 1) becomes about
        // (0.71, 0.71).
        var moveInput = stopReceive ? Vector2.Zero : new Vector2(input.moveH, input.moveV).Normalized();
        var moves = moveInput != Vector2.Zero;
        if (moves && _sc_dash.dashing)
            return;
        Require<Body>().AddForce(moveInput * moveSpeed);
        Get<_Sc_playerAnimState>()?.changeMovementBool(moves);
    }
}
