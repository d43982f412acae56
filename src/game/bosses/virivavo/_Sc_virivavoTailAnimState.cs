namespace Korvan.Game;

/// <summary>Animates Virivavo's tail and the crater from which it rises, children 2 and 3 of its object.</summary>
public sealed class _Sc_virivavoTailAnimState()
    : StateDriver("atterissage", "cratere", "dard", "tirStartup", "tirLoop", "tirRecover", "recover")
{
    public const int Landing = 0;
    public const int Crater = 1;
    public const int Sting = 2;
    public const int Opening = 3;
    public const int Firing = 4;
    public const int Closing = 5;
    public const int Sinking = 6;

    public static readonly ChildPath TailChild = new(2);
    public static readonly ChildPath CraterChild = new(3);

    public Animator myAnimatorCratere = null!;

    public void setstate(int state)
    {
        setAllFalse();
        setState(state);
        for (int i = 0; i < Sinking; i++)
            myAnimatorCratere.SetBool(Parameters[i], i == State);
        if (State is Sting or Landing or Opening)
            Show(true);
    }

    public void Show(bool shown)
    {
        Entity[TailChild].ShowSkeleton(shown);
        Entity[CraterChild].ShowSkeleton(shown);
    }
}
