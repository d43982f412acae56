namespace Korvan.Game;

/// <summary>Puts its own clone to rest, and leaves it on the room's list.</summary>
public sealed class BDT_CloneDesactivateSelf : CloneRemoval
{
    protected override void Act() => PutToRest(Owner);
}
