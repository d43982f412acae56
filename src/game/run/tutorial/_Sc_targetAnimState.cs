namespace Korvan.Game;

/// <summary>Drives the animator on a training target's second child.</summary>
public sealed class _Sc_targetAnimState : Component
{
    public const int Hit = 1;
    public const int Death = 2;

    /// <summary>Two hit states take turns, so that each hit plays.</summary>
    public const int SecondHit = 3;

    public void changeAnimState(int state)
    {
        var myAnimator = Entity[1].Require<Animator>();
        myAnimator.SetInt("state", state == Hit && myAnimator.GetInt("state") == Hit ? SecondHit : state);
    }
}
