/*
 * Sends one effect number to the enemy's one-shot launcher or to its loop launcher; stopCall
 * counts only when callLoop is set.
 */
namespace Korvan.Game;

/// <summary>Plays, loops or stops an effect of the enemy's tables.</summary>
public sealed class BDT_InstantiateEnmFx : AiAction
{
    public int desiredFx;
    public float instantiationDelay;
    public bool callLoop;
    public bool stopCall;

    protected override void Act()
    {
        // A delay of 2 with a slowValue of 1.5 becomes 3, while an enemy that is not slowed keeps
        // 2.
        float timetoSend = instantiationDelay * (EnemyState is { isSlowed: true } slowed ? slowed.slowValue : 1);
        if (!callLoop)
            Owner.Get<_Sc_ennemyLaunchFx>()?.callFx(desiredFx, timetoSend);
        else if (stopCall)
            Owner.Get<_Sc_ennemylaunchFxLoop>()?.stopFx(desiredFx);
        else
            Owner.Get<_Sc_ennemylaunchFxLoop>()?.callFx(desiredFx, timetoSend);
    }
}
