namespace Korvan.Game;

/// <summary>Drives the look of one of Intios's pillars.</summary>
public sealed class _Sc_intiosPillierAnimState : Component
{
    [Unbuilt]
    public void SetState(int state) { }

    [Unbuilt]
    public void changeHitBool(bool hit) { }
}
