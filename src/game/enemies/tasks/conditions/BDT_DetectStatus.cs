namespace Korvan.Game;

/// <summary>Whether the enemy is stunned or being charmed, and for how long. It also stops an enemy that is being pushed.</summary>
public sealed class BDT_DetectStatus : AiCondition
{
    private const float CharmDazeSeconds = 0.55f;
    private const float StunMargin = 0.1f;

    /// <summary>The child that takes push-backs.</summary>
    public int childToCheck = 3;
    public Shared<float> stunTimeBdt = 0;
    public Shared<float> speedOftheEnnemy = 0;
    public Shared<float> originalSpeed = 0;
    public bool detectMechanicalStun;

    protected override bool Holds()
    {
        if (Owner[childToCheck].Get<_Sc_Pushback>() is { } _pushback)
            speedOftheEnnemy.Value = _pushback.isPushedBack ? 0 : originalSpeed.Value;
        var enmState = EnemyState;
        if (enmState is { gotCharmed: true })
        {
            stunTimeBdt.Value = CharmDazeSeconds;
            return true;
        }
        if (Owner.Get<_Sc_StunState>() is not { } stun || (enmState != null && !stun.isStun))
            return false;
        bool stunned = detectMechanicalStun ? stun.inMechanicalStun : stun.isStun;
        if (stunned)
            stunTimeBdt.Value = stun.stunTime + StunMargin;
        return stunned;
    }
}
