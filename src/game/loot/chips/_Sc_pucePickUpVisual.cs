namespace Korvan.Game;

/// <summary>Dresses a lying chip by its brand and rarity.</summary>
public sealed class _Sc_pucePickUpVisual : Component
{
    /// <summary>The skins by brand, then by rarity.</summary>
    public static readonly IReadOnlyList<IReadOnlyList<string>> Skins =
    [
        ["Puce 03", "Puce 02", "Puce 01"],
        ["Puce 06", "Puce 05", "Puce 04"],
        ["Puce 9", "Puce 8", "Puce 7"],
    ];

    public _Sc_puceObject _sc_puceObject = null!;

    public void changePuceSkin(bool fromStart)
    {
        if (!fromStart)
            _sc_puceObject.puceChanged();
        else if ((uint)_sc_puceObject.puceBrand < Skins.Count && Rarity.IsValid(_sc_puceObject.puceRarity))
            Require<Rig>().SetSkin(Skins[_sc_puceObject.puceBrand][_sc_puceObject.puceRarity]);
    }
}
