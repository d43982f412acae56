namespace Korvan.Game;

/// <summary>A boss's warning line.</summary>
public sealed class _Sc_LineRendSet : Component
{
    [Unbuilt]
    public void manualStart(bool active) { }

    [Unbuilt]
    public void setSignColo(bool goRed) { }
}
