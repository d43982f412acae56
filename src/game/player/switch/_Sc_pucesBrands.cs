namespace Korvan.Game;

/// <summary>Counts the equipped chips of each brand, and names the variant of the burst that they add up to.</summary>
public sealed class _Sc_pucesBrands : Component
{
    private const int Brands = 3;

    // The chips that a brand needs to lead, to second itself, and to second another.
    public int minimumPrimaryEffect = 2;
    public int minimumSecondarySameEffect = 4;
    public int minimumSecondaryEffect = 2;

    private int brand1;
    private int brand2;
    private int brand3;

    /// <summary>The brand with the most chips, or 0 while none has enough.</summary>
    public int primaryBrand => Leading(minimumPrimaryEffect, besides: 0);

    /// <summary>The brand that seconds it, which may be the same, or 0.</summary>
    public int secondaryBrand =>
        primaryBrand switch
        {
            0 => 0,
            var first when CountOf(first) >= minimumSecondarySameEffect => first,
            var first => Leading(minimumSecondaryEffect, besides: first),
        };

    /// <summary>An index into <see cref="_Sc_SwitchAoe.aoeList"/>: 0 for no brand, then four for each that can lead.</summary>
    public int aoeID => primaryBrand == 0 ? 0 : 1 + (primaryBrand - 1) * (Brands + 1) + secondaryBrand;

    public void setAoeBrands(int brand, bool add)
    {
        if (brand is >= 1 and <= Brands)
            CountOf(brand) += add ? 1 : -1;
    }

    private ref int CountOf(int brand) => ref brand == 1 ? ref brand1 : ref brand == 2 ? ref brand2 : ref brand3;

    private int Leading(int minimum, int besides)
    {
        var (leader, most) = (0, minimum - 1);
        for (var brand = 1; brand <= Brands; brand++)
            if (brand != besides && CountOf(brand) > most)
                (leader, most) = (brand, CountOf(brand));
        return leader;
    }
}
