namespace Korvan.Game;

/// <summary>Whether the enemy has noticed the player.</summary>
public sealed class BDT_EnemyActionField : AiCondition
{
    public Shared<bool> isActivated = false;

    protected override bool Holds()
    {
        bool awake = Owner[EnemyLayout.Detection].Get<_Sc_playerDetected>() is { playerDetected: true };
        isActivated.Value |= awake;
        return awake;
    }
}
