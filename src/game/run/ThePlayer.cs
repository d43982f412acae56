namespace Korvan.Game;

/// <summary>Short ways to the parts of the player that the run stages and holds still.</summary>
internal static class ThePlayer
{
    public static Sc_Cerveau Hub => Sc_Cerveau.instance;

    public static Entity Pilot => Hub.Entity[PlayerLayout.Pilot];

    public static _Sc_playerAnimState Animation => Hub.sc_anim;

    /// <summary>Ends the walk and the dash.</summary>
    public static void Halt()
    {
        Hub.StopMove();
        Hub.sc_dash.stopDash();
    }

    /// <summary>Halts the player and takes no input until the stun is lifted.</summary>
    public static void Freeze()
    {
        // The end of a shorter stun that still runs, as of a shield charge, would lift this one too.
        Hub.freeInfiniteStun();
        Hub.forceInfiniteStun();
        Halt();
    }

    public static void StandStill()
    {
        Animation.changeMovementBool(false);
        Animation.changeDashBool(dashing: false, 0, canMove: false);
    }

    public static void MoveTo(Vector2 position) => Physics.Teleport(Hub.Entity, position);
}
