namespace Korvan.Game;

/// <summary>Starts the rain of weapons in Vored's room.</summary>
public sealed class BDT_LaunchWeaponDrop : AiAction
{
    protected override void Act() => Room[RoomLayout.MinionSummoner].Require<_Sc_WeaponsDrop>().PickDestination(Health);
}
