namespace Korvan.Game;

/// <summary>The survival passives still on offer.</summary>
public sealed class _Sc_survivalList : PassivePool<_Sc_survivalList>
{
    public List<_Sc_passiveAsset> survivalPassivesList => Offers;
}
