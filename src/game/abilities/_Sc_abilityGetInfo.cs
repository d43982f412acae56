namespace Korvan.Game;

/// <summary>Tells an object made by an ability who launched it.</summary>
public sealed class _Sc_abilityGetInfo : Component
{
    public Entity? character;
    public Entity? player;

    public void getPlayerInfo(Entity characterReceived, Entity playerReceived) =>
        (character, player) = (characterReceived, playerReceived);
}
