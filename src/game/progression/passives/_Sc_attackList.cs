namespace Korvan.Game;

/// <summary>The attack passives still on offer.</summary>
public sealed class _Sc_attackList : PassivePool<_Sc_attackList>
{
    public List<_Sc_passiveAsset> attackPassivesList => Offers;
}
