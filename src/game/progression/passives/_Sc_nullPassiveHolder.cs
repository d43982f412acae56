namespace Korvan.Game;

/// <summary>Holds the placeholder that fills a card when there is nothing to offer.</summary>
public sealed class _Sc_nullPassiveHolder : Singleton<_Sc_nullPassiveHolder>
{
    public _Sc_passiveAsset nullPassive = null!;
}
