/*
 * Enters a special room and interacts with it, leaving the game in the state that follows. Most
 * scenarios are a single call to Visit.Using, which uses the room's first SetPiece. Map does
 * without Visit, because it needs a dungeon of its own around the room, and so repeats the moving
 * and the key press by hand.
 */
namespace Korvan.Tools;

/// <summary>The special rooms of the court and the archive, each just after the player has taken it up.</summary>
public static class SpecialRoomScenarios
{
    [Scenario("special-cursed-items")]
    public static void CursedItems(Host host)
    {
        var visit = new Visit(host, "s101");
        visit.AwaitItems();
        visit.Take(visit.Items[1]);
    }

    [Scenario("special-hand-altar")]
    public static void HandAltar(Host host) => Visit.Using(host, "s103");

    [Scenario("special-shrine")]
    public static void Shrine(Host host) => Visit.Using(host, "s105");

    [Scenario("special-energy-altar")]
    public static void EnergyAltar(Host host) => Visit.Using(host, "s107");

    [Scenario("special-sarcophagi")]
    public static void Sarcophagi(Host host) => Visit.Using(host, "s108");

    [Scenario("special-crystals")]
    public static void Crystals(Host host) => Visit.Using(host, "s110");

    /// <summary>With two rooms beyond it that have not been entered, and a secret one that is still walled up.</summary>
    [Scenario("special-map")]
    public static void Map(Host host)
    {
        var kit = BiomeKit.Archive;
        var near = Flows.Arena(RoomPlans.Load("archive/special-s301")).MainPath;
        // Copies the last step of the path but swaps in the archive's fight rooms, with Min and
        // Max both 2 to get exactly two of them.
        var far = near[^1] with { Tiles = [.. RoomPlans.Of(kit, RoomKind.Fight).Select(Tiles.Of)], Min = 2, Max = 2 };
        var secret = Flows.Arena(RoomPlans.Load("archive/secret")).MainPath[^1];
        // Registered under the biome's own address before StartRun, so that the run finds this
        // flow. The secret room comes last, beyond both fights.
        Resources.Register(Flows.AddressOf(kit), new DungeonFlow { MainPath = [.. near, far, secret] });
        host.StartRun(kit.Biome);
        host.MovePlayer(Scene.Find<_Sc_interactS301>()!.Position - new Vector2(0, 3));
        host.Frames(6);
        host.Input.Tap("Interact");
    }

    [Scenario("special-legendary")]
    public static void Legendary(Host host) => Visit.Using(host, "s303").Win();

    [Scenario("special-orb")]
    public static void Orb(Host host) => Visit.Using(host, "s305");

    [Scenario("special-coil")]
    public static void Coil(Host host) => Visit.Using(host, "s306");

    [Scenario("special-judges")]
    public static void Judges(Host host)
    {
        var visit = new Visit(host, "s307");
        // With distance 0 the player stands on the target itself, and nothing is pressed.
        visit.StandAt(visit.The<_Sc_interactS307>(), distance: 0);
    }
}
