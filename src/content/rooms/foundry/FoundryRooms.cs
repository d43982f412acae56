/*
 * Ties each special room's key to the method that furnishes it. The work is done by the static
 * room classes, except for the magpie's hoard, which is small enough to be built here from a nest,
 * a sign and a spawner.
 */
namespace Korvan.Content;

/// <summary>The special rooms of the Ember Foundry.</summary>
public sealed class FoundryRooms : IRoomTable
{
    public void Register(RoomCatalog rooms)
    {
        rooms.Furnish("foundry/special-s201", ShiftClock.Furnish);
        rooms.Furnish("foundry/special-s202", HeartWager.Furnish);
        rooms.Furnish("foundry/special-s203", KeyVault.Furnish);
        rooms.Furnish("foundry/special-s204", PassiveMachines.FurnishLessonEngine);
        rooms.Furnish("foundry/special-s205", PassiveMachines.FurnishWarAnvil);
        rooms.Furnish("foundry/special-s206", TitheShrine.Furnish);
        rooms.Furnish("foundry/special-s207", FurnishMagpieHoard);
        rooms.Furnish("foundry/special-s208", MusterGong.Furnish);
        rooms.Furnish("foundry/special-s209", TradeAltars.Furnish);
        rooms.Furnish("foundry/special-s210", ChipCopier.Furnish);
    }

    private static void FurnishMagpieHoard(Room room)
    {
        var root = room.AddSetPiece("Magpie's hoard");
        root.AddPedestal(picture: "magpie-nest");
        var hoard = root.AddPedestal(new(0, -0.1f), "magpie-hoard").Glint(FxColor.Gold, 9, EffectRecipes.Forever);

        // Caught or fled, the magpie leaves an empty nest.
        var emptying = root.AddChild("Emptying").Puff(FxColor.Dust, 10).Off();
        // The clip's single key hides the hoard at time 0, so the nest empties as soon as this
        // entity plays. It starts switched off and is handed to the fight as the object for its
        // end.
        emptying.Animated(Controllers.Playing(new Clip().Active(hoard, (0, false))));
        (room.Fight.InstantiateObjectOnEnd, room.Fight.objectToInstantiate) = (true, emptying);
        root.AddSign(
            new(0, -8),
            "signMagpie",
            ["rooms/shoot"],
            ["crebuk", "rooms/gift"],
            () => !room.Fight.fightIsOver
        );
        // The spawner shares the set piece's position, which puts the magpie at its nest.
        room.AddSpawner(root.LocalPosition, kind: Roster.Magpie);
    }
}
