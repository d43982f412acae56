namespace Korvan.Game;

/// <summary>Virivavo's animation states and phases.</summary>
public sealed class _Sc_virivavoAnimState : Component
{
    [Unbuilt]
    public void SetState(int state) { }

    [Unbuilt]
    public void resetStates() { }

    [Unbuilt]
    public void disableComponents() { }

    [Unbuilt]
    public void changePhase(int newPhase, bool isStart) { }

    [Unbuilt]
    public void updateCharges(bool reset) { }

    [Unbuilt]
    public void changeHitBool(bool hit) { }

    [Unbuilt]
    public void CallStopHit() { }
}
