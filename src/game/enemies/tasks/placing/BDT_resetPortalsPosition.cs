/*
 * Goes through pairs of a portal and its rest marker, and either launches each portal's slide or
 * returns the portal to its marker.
 */
namespace Korvan.Game;

/// <summary>Sets sliding portals off, or puts them back at rest.</summary>
public sealed class BDT_resetPortalsPosition : AiAction
{
    public List<(Entity portal, Entity originalPosition)> portailTable = [];
    public bool launchPortal;

    protected override void Act()
    {
        foreach (var (portal, rest) in portailTable)
        {
            var slide = portal.Require<_Sc_PatrolMovement>();
            // Position, direction and canMove are reset together, because moving the portal alone
            // would leave its slide enabled.
            if (launchPortal)
                slide.launchMove();
            else
                (portal.Position, slide.directionInt, slide.canMove) = (rest.Position, 0, false);
        }
    }
}
