/*
 * Walks the pilot down at a piece of furniture and checks that they stop above its picture without
 * the ground behind it being walled off.
 */
namespace Korvan.Tests;

/// <summary>What stands in a room: nobody may seem to stand on it.</summary>
public sealed class FurnitureTests
{
    [Theory]
    [InlineData("fight-nave", 'I')]
    [InlineData("fight-nave", 'F')]
    [InlineData("fight-watch", '=')]
    public void WhoeverWalksAtFurnitureFromBehindStopsShortOfItsPicture(string room, char piece)
    {
        const float Top = 4.5f;
        using var host = new Host();
        var arena = host.StartArena(0, room);
        RoomMap map = arena.Plan.Map;
        Vector2 place = arena.At(map.CentreOf(map.Cells.Last(cell => map[cell] == piece)));

        host.MovePlayer(place + new Vector2(0, 14));
        host.Input.Tilt(PadAxis.LeftY, -1);
        host.Seconds(2);

        // Taking off Ground gives the height of the feet over the piece, which must lie between
        // 4.5 and 8.
        Assert.InRange(arena.Player.Position.Y - PlayerRoot.Ground - place.Y, Top, Top + 3.5f);
        Vector2 over = place + new Vector2(0, Top + 1),
            aside = new(8, 0);
        Assert.False(Physics.Line(over - aside, over + aside, Masks.Walls));
    }
}
