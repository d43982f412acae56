namespace Korvan.Game;

/// <summary>Vored's animation states and phases.</summary>
public sealed class _Sc_dharuAnimState : Component
{
    [Unbuilt]
    public void SetState(int state) { }

    [Unbuilt]
    public void changePhase(int newPhase) { }

    [Unbuilt]
    public void changeHitBool(bool hit) { }
}
