namespace Korvan.Game;

/// <summary>Picks one of two idles each time its state is entered.</summary>
public sealed class _Sc_animatorRandomIdle : StateBehaviour
{
    public override void OnEnter(Animator animator) => animator.SetInt("idleRandom", Rng.Visual.Range(0, 2));
}
