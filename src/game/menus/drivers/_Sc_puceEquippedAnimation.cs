namespace Korvan.Game;

/// <summary>Starts, opens or closes a chip panel.</summary>
public class _Sc_puceEquippedAnimation : Component
{
    public const int Start = 0;
    public const int Open = 1;
    public const int Close = 4;

    protected static readonly string?[] Triggers = ["start", "open", null, null, "close"];

    public int state { get; private set; }

    public void setState(int newState)
    {
        state = newState;
        if (Triggers.ElementAtOrDefault(state) is { } trigger)
            Require<Animator>().SetTrigger(trigger);
    }
}
