/*
 * Moves its object along one axis at a steady speed while canMove is set, and picks the direction
 * anew when it enters a tagged stop. launchMove sets canMove at once or after delayMove.
 */
namespace Korvan.Game;

/// <summary>Slides its object back and forth between two tagged stops.</summary>
public sealed class _Sc_PatrolMovement : Component
{
    public float moveSpeed;
    public bool leftAndRight;
    public bool canMove = true;
    public bool hasMoveDelay;
    public float delayMove;

    /// <summary>0 is left or up, 1 right or down.</summary>
    public int directionInt;

    public void launchMove()
    {
        if (hasMoveDelay)
            RunAfter(delayMove, () => canMove = true);
        else
            canMove = true;
    }

    protected override void OnFrame()
    {
        if (!canMove)
            return;
        var direction = leftAndRight ? -Vector2.UnitX : Maths.Up;
        Position += (directionInt == 0 ? direction : -direction) * moveSpeed * Time.Delta;
    }

    /// <summary>
    /// Stop A sends it right or down and stop B left or up, so A belongs at the left or upper end.
    /// Other tags keep the direction.
    /// </summary>
    protected override void OnTriggerEnter(Collider other) =>
        directionInt = other.Entity.Tag switch
        {
            Tags.PatrolObjectA => 1,
            Tags.PatrolObjectB => 0,
            _ => directionInt,
        };
}
