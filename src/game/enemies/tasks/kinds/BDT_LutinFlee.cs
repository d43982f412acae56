namespace Korvan.Game;

/// <summary>Starts a loot goblin's timer, or checks that it has run out.</summary>
public sealed class BDT_LutinFlee : AiCondition
{
    public bool setActive;

    protected override bool Holds()
    {
        var timer = Owner.Require<_Sc_LutinTimer>();
        if (setActive)
            timer.ManualStart();
        return setActive || timer.canFlee;
    }
}
