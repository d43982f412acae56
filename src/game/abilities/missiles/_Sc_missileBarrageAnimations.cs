/*
 * Keeps the Shoot and Death flags apart: startAnim and shootAnim clear Death, and deathAnim clears
 * Shoot, before the rest of each change is made.
 */
namespace Korvan.Game;

/// <summary>Drives the missile battery's animator.</summary>
public sealed class _Sc_missileBarrageAnimations : StartDeathAnimations
{
    protected override float StartSeconds => 0.25f;

    public override void startAnim()
    {
        myAnimator.SetBool("Death", false);
        base.startAnim();
    }

    public void shootAnim()
    {
        myAnimator.SetBool("Death", false);
        endStartAnim();
        myAnimator.SetBool("Shoot", true);
    }

    public override void deathAnim()
    {
        myAnimator.SetBool("Shoot", false);
        base.deathAnim();
    }
}
