namespace Korvan.Game;

/// <summary>Starts the delay before a wave of Intios's attacks or, as a setter, spends it once it is over.</summary>
public sealed class BDT_delayWavesIntios : AiCondition
{
    public bool isSetter;

    protected override bool Holds()
    {
        if (Owner.Get<_Sc_AttkEnmStartUp>() is not { } _attkenemyStartUp || _attkenemyStartUp.canShoot != isSetter)
            return false;
        if (isSetter)
            _attkenemyStartUp.canShoot = false;
        else
            _attkenemyStartUp.startUpAttk();
        return true;
    }
}
