namespace Korvan.Game;

/// <summary>Starts Virivavo's double cleaver strike.</summary>
public sealed class BDT_VirivavoCleaver : AiAction
{
    public _Sc_VirivAvoCleavers? cleavers;

    protected override void Act() => cleavers?.ManualStart(goDouble: true);
}
