namespace Korvan.Game;

/// <summary>Counts the equipped chips of each brand.</summary>
public sealed class _Sc_pucesBrands : Component
{
    public int brand1;
    public int brand2;
    public int brand3;

    public void setAoeBrands(int brand, bool add)
    {
        var change = add ? 1 : -1;
        if (brand == 1)
            brand1 += change;
        else if (brand == 2)
            brand2 += change;
        else if (brand == 3)
            brand3 += change;
    }
}
