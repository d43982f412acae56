namespace Korvan.Game;

/// <summary>Sets Virivavo's animation state within the current phase, or clears it.</summary>
public sealed class BDT_virivavoSetState : AiAction
{
    public int state;
    public bool isReset;

    protected override void Act()
    {
        var driver = Owner.Require<_Sc_virivavoAnimState>();
        if (isReset)
            driver.resetStates();
        else
            driver.SetState(state);
    }
}
