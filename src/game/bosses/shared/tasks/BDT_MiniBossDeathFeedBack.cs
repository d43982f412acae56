namespace Korvan.Game;

/// <summary>Plays a mini-boss's death or arrival.</summary>
public sealed class BDT_MiniBossDeathFeedBack : AiAction
{
    public bool isDeath = true;

    protected override void Act() => Owner.Require<_Sc_miniBossDeathFeedBack>().manualStart(isDeath);
}
