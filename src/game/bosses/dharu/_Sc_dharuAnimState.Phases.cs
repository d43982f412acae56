namespace Korvan.Game;

public sealed partial class _Sc_dharuAnimState
{
    [Unbuilt]
    public void changePhase(int newPhase) { }
}
