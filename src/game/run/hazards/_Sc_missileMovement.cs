/*
 * Moves the missile towards its target each frame and plays the crash once it is there. Position
 * alone decides the phase, and impactDone keeps the crash from replaying on later frames.
 */
namespace Korvan.Game;

/// <summary>A missile, the second child, that falls onto the first child and shakes on impact.</summary>
public sealed class _Sc_missileMovement : Component
{
    /// <summary>In units for each frame.</summary>
    public float speed;

    private bool impactDone;

    private Entity transformDirection => Entity[0];

    private Entity missileVisual => Entity[1];

    private Animator? missileAnimator => missileVisual.Get<Animator>();

    protected override void OnFrame()
    {
        // The distance is squared, so the missile counts as arrived within 0.00001 units.
        if (Vector2.DistanceSquared(missileVisual.Position, transformDirection.Position) >= 1e-10f)
        {
            missileVisual.Position = Maths.MoveTowards(
                missileVisual.Position,
                transformDirection.Position,
                speed * App.FullFrames
            );
            // The impact therefore waits for the frame after the last step.
            return;
        }
        if (impactDone)
            return;
        impactDone = true;
        missileAnimator?.SetBool("crash", true);
        Entity.ShakeScale(0.15f, strength: -0.25f, vibrato: 15, randomness: 60);
        Entity.ShakePosition(0.15f, strength: 0.15f, vibrato: 25, randomness: 60);
    }
}
