namespace Korvan.Game;

/// <summary>Sets Vored's animation state, or his phase.</summary>
public sealed class BDT_SetDharuState : AiAction
{
    /// <summary>The value is a phase.</summary>
    public bool changePhase;
    public int stateValue;

    /// <summary>Switched on first, like <see cref="skeleton"/>.</summary>
    public Animator? animator;
    public Rig? skeleton;

    protected override void Act()
    {
        if (animator != null)
            animator.Enabled = true;
        if (skeleton != null)
            skeleton.Enabled = true;
        var ennemyState = Owner.Require<_Sc_dharuAnimState>();
        if (changePhase)
            ennemyState.changePhase(stateValue);
        else
            ennemyState.SetState(stateValue);
    }
}
