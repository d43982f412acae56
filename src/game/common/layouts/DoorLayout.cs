/*
 * Fixes where the parts of a door sit, as zero-based child indexes that go one level deeper with
 * each number, so reordering a door's children breaks these paths.
 */
namespace Korvan.Game;

/// <summary>The children of a door.</summary>
public static class DoorLayout
{
    /// <summary>Active while the door is closed.</summary>
    public static readonly ChildPath Blocker = new(0);
    public static readonly ChildPath FirstLeaf = new(1);
    /// <summary>
    /// Goes three levels down: leaf 1, its child 0, then that one's child 0.
    /// </summary>
    public static readonly ChildPath FirstLightCurve = new(1, 0, 0);
    public static readonly ChildPath SecondLeaf = new(2);
    public static readonly ChildPath SecondLight = new(2, 0);
    public static readonly ChildPath MapHolder = new(3);
    public static readonly ChildPath MapPiece = new(3, 0);
    public static readonly ChildPath Decoration = new(4);
    public static readonly ChildPath Culling = new(5);
}
