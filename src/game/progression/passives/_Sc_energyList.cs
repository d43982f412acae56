namespace Korvan.Game;

/// <summary>The energy passives still on offer.</summary>
public sealed class _Sc_energyList : PassivePool<_Sc_energyList>
{
    public List<_Sc_passiveAsset> energyPassivesList => Offers;
}
