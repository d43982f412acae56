namespace Korvan.Game;

/// <summary>The older form of a chip slot, which feeds the accumulator on its own object.</summary>
public sealed class _Sc_puce : Component
{
    public _Sc_puceData? puceData;
    public int slotNumber;

    public void onPuceAdded()
    {
        if (puceData is null)
            return;
        Require<_Sc_pucesBonus>().getBonus(puceData);
        Entity.Parent!.Require<_Sc_pucesBrands>().setAoeBrands(puceData.brandAppartenance, add: true);
    }

    public void onPuceRemoved()
    {
        if (puceData is null)
            return;
        Require<_Sc_pucesBonus>().removeBonus(puceData);
        Entity.Parent!.Require<_Sc_pucesBrands>().setAoeBrands(puceData.brandAppartenance, add: false);
    }
}
