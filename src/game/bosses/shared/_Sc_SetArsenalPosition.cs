namespace Korvan.Game;

/// <summary>Moves a boss's weapons to the side that it faces.</summary>
public sealed class _Sc_SetArsenalPosition : Component
{
    public List<Weapon> weaponTable = [];

    public void SetCanonsPosition(bool right)
    {
        foreach (var weapon in weaponTable)
        {
            if (weapon.activationBased)
                (weapon.rightSocket.Active, weapon.leftSocket.Active) = (right, !right);
            else
                weapon.canon?.Position = (right ? weapon.rightSocket : weapon.leftSocket).Position;
        }
    }

    /// <summary>A weapon that moves between two sockets or, if activation-based, is two objects of which one is on.</summary>
    public sealed record Weapon(
        string attaque,
        Entity? canon,
        Entity rightSocket,
        Entity leftSocket,
        bool activationBased = false
    );
}
