namespace Korvan.Game;

/// <summary>Offers items whose taking starts a fight.</summary>
public sealed class _Sc_spawnObject_S104 : Component
{
    [Unbuilt]
    public void launchSpawn() { }

    [Unbuilt]
    public void startRoomFeedback() { }

    [Unbuilt]
    public void checkEndFight(bool isPerfect) { }
}
