namespace Korvan.Game;

/// <summary>Sets the state of a warning sign.</summary>
public sealed class BDT_tambourinSignState : AiAction
{
    public int state;
    public _Sc_tambourinSignAnimator? _tambourAnim;

    protected override void Act() => _tambourAnim?.SetState(state);
}
