namespace Korvan.Game;

/// <summary>Animates a special room's countdown.</summary>
public sealed class _Sc_chest102TimerAnimator : Component
{
    [Unbuilt]
    public void setStart() { }

    [Unbuilt]
    public void setLow() { }

    [Unbuilt]
    public void setWin() { }

    [Unbuilt]
    public void setLose() { }
}
