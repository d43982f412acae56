namespace Korvan.Game;

/// <summary>Brings the body's facing up to date, or resets it.</summary>
public sealed class BDT_CheckFacing : AiAction
{
    public bool isReset;

    protected override void Act()
    {
        if (isReset)
            EnemyState?.resetFacing();
        else
            EnemyState?.changeFacingObject();
    }
}
