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
        root.AddPedestal(picture: "magpie-hoard").Glint(FxColor.Gold, 9, EffectRecipes.Forever);
        root.AddSign(new(0, 13), "signMagpie", ["rooms/shoot"], ["crebuk", "rooms/gift"], () => !room.Fight.fightIsOver);
        room.AddSpawner(root.LocalPosition, kind: Roster.Magpie);
    }
}
