namespace Korvan.Game;

/// <summary>Changes the punch with which the enemy takes a hit.</summary>
public sealed class BDT_ChangeHitScale : AiAction
{
    public Vector2 newVectorScale;

    protected override void Act() =>
        Owner.Get<_Sc_hitEnnemyFeedback>()?.setDifferentVector(activate: true, newVectorScale);
}
