/*
 * Rolls once for whether a chip drops at all, then once more for which chip.
 */
namespace Korvan.Game;

/// <summary>A scripted drop of one chip, chosen by weight.</summary>
public sealed class _Sc_DropLoot : Component
{
    public List<RandomLoot> puceTable = [];
    public bool isRandom;
    public int cahnceToGetPuce;
    public Entity spawnPoint = null!;

    public void spawnDrop()
    {
        if (!isRandom || !Roll.From0To100.Below(cahnceToGetPuce))
            return;
        // With weights 5, 3 and 2 the roll is 0 to 9. A 6 is not below 5, so it becomes 1, which
        // is below 3 and picks the second chip.
        int roll = Rng.Rules.Range(0, puceTable.Sum(loot => loot.rarityPuce));
        foreach (var loot in puceTable)
        {
            if (roll < loot.rarityPuce)
            {
                loot.gameObjectPuce.Spawn(spawnPoint.Position, spawnPoint.Angle);
                return;
            }
            roll -= loot.rarityPuce;
        }
    }

    /// <summary>A chip and its weight.</summary>
    public sealed record RandomLoot(string namePuce, Template gameObjectPuce, int rarityPuce);
}
