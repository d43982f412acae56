namespace Korvan.Game;

/// <summary>Starts the delay before a wave of Intios's attacks or, as a setter, spends it once it is over.</summary>
public sealed class BDT_delayWavesIntios : AiCondition
{
    public bool isSetter;

    protected override bool Holds()
    {
        if (Owner.Get<_Sc_AttkEnmStartUp>() is not { } gate || gate.canShoot != isSetter)
            return false;
        if (isSetter)
            gate.canShoot = false;
        else
            gate.startUpAttk();
        return true;
    }
}
