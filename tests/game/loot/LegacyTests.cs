/*
 * The legacy chip and a certain poison are equipped on the pilot, and the tests look for the
 * poison on the Korvan's attacks. One test fires both attacks of several heroes at dummies, and
 * the other travels to the next biome and reads the attack stats there. Equip runs before the
 * Korvan is boarded in both.
 */
namespace Korvan.Tests;

/// <summary>What the legacy chip promises: the pilot's afflictions on both of the Korvan's attacks.</summary>
public sealed class LegacyTests : LootTest
{
    public static TheoryData<int> Heroes => [3, 4, 5, 6, 7];

    [Theory, MemberData(nameof(Heroes))]
    public void BothAttacksOfEveryKorvanPoison(int hero)
    {
        host.StartArena(hero);
        Equip();
        host.BoardKorvan();
        host.Seconds(2);

        foreach (string attack in (string[])["Attack", "Ability"])
        {
            var target = host.SpawnDummy(Player.Position + new Vector2(10, 0));
            host.PointAt(target.Position);
            host.Input.Press(attack);
            host.Seconds(1.5f);
            host.Input.Release(attack);
            host.Seconds(0.5f);

            Assert.True(target.currentDotStack > 0, attack);
            // Without this the next dummy would share its place with one that is already poisoned.
            target.Entity.Active = false;
        }
    }

    [Fact]
    public void TheLegacyIsCarriedIntoTheNextBiome()
    {
        var left = host.StartRun();
        Equip();

        _Sc_roundManager.currentBiome++;
        _Sc_roundManager.instance.GoToNextLevel();
        // Exists is tested first, so Player is not read while there is none. The comparison with
        // the old player ends the wait only once a new one has taken over.
        host.Until(() => Sc_Cerveau.Exists && !ReferenceEquals(Player, left), 30);
        host.UntilPlayable();
        host.BoardKorvan();

        var attacks = Player.KorvanBody[BodyLayout.Gun].GetAll<Sc_basicAttack>();
        // Equip is not called again after the journey, so a chance of 100 or more must have been
        // carried over.
        Assert.Equal([true, true], attacks.Select(attack => attack.dotChance >= 100));
    }

    private static void Equip()
    {
        // A chance of 100 keeps the outcome from depending on a lucky draw.
        var certainPoison = new _Sc_puceData { dotChance = 100, dotBonus = 1 };
        Sc_ChipSlots.instance.forceEquipChip(0, Chips.Named("legacy"));
        Sc_ChipSlots.instance.forceEquipChip(1, certainPoison);
    }
}
