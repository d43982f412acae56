namespace Korvan.Game;

/// <summary>Changes Virivavo's phase, or adds to or resets the charges that show on the skin.</summary>
public sealed class BDT_VirivavoChangeSkin : AiAction
{
    public bool changePhase;
    public int phase = 1;
    public bool reset;

    protected override void Act()
    {
        var driver = Owner.Require<_Sc_virivavoAnimState>();
        if (changePhase)
            driver.changePhase(phase, isStart: false);
        else
            driver.updateCharges(reset);
    }
}
