namespace Korvan.Game;

/// <summary>Tells the animator for as long as it is in its walking loop.</summary>
public sealed class _Sc_loopMovement : StateBehaviour
{
    private const string Parameter = "inWalkLoop";

    public override void OnEnter(Animator animator) => animator.SetBool(Parameter, true);

    public override void OnExit(Animator animator) => animator.SetBool(Parameter, false);
}
