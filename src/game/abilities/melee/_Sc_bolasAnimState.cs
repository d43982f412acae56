namespace Korvan.Game;

/// <summary>Drives the bolas's animator. Opening leads on to spinning by itself.</summary>
public sealed class _Sc_bolasAnimState() : StateDriver("idleOff", "open", "loop", "close")
{
    public const int Folded = 0;
    public const int Opening = 1;
    public const int Spinning = 2;
    public const int Closing = 3;

    public void SetState(int state)
    {
        setState(state);
        if (state == Opening)
            RunAfter(0.267f, () => SetState(Spinning));
    }
}
