/*
 * Rolls for each of two currency packs and spawns those that succeed at their own points.
 */
namespace Korvan.Game;

/// <summary>A scripted drop of up to two currency packs. The largest amounts are excluded.</summary>
public sealed class _Sc_DropCurrency : Component
{
    public int minCurrency1;
    public int maxCurrency1;
    public int minCurrency2;
    public int maxCurrency2;
    public int cahnceToGeCurrency1;
    public int cahnceToGeCurrency2;
    public Entity spawnpoint1 = null!;
    public Entity spawnpoint2 = null!;
    public Template currency1Pack = null!;
    public Template currency2Pack = null!;

    public void spawnCurrencies()
    {
        // The two rolls are independent, so a call can drop both packs, one or none. With a
        // minimum of 2 and a maximum of 5, a pack holds 2 to 4.
        if (Roll.From0To100.AtMost(cahnceToGeCurrency1))
            Drop(currency1Pack, spawnpoint1, Rng.Rules.Range(minCurrency1, maxCurrency1), 0);
        if (Roll.From0To100.AtMost(cahnceToGeCurrency2))
            Drop(currency2Pack, spawnpoint2, 0, Rng.Rules.Range(minCurrency2, maxCurrency2));
    }

    /// <summary>
    /// Callers pass 0 for the currency that the pack does not hold.
    /// </summary>
    private static void Drop(Template pack, Entity point, int first, int second) =>
        pack.Spawn(point.Position, point.Angle).Require<_Sc_CurrencyLoot>().SetCurrencies(first, second);
}
