namespace Korvan.Game;

/// <summary>Starts (0), opens (1) or closes (4) a chip panel.</summary>
public class _Sc_puceEquippedAnimation : Component
{
    protected static readonly string?[] Triggers = ["start", "open", null, null, "close"];

    public int state { get; private set; }

    public void setState(int newState)
    {
        state = newState;
        if (Triggers.ElementAtOrDefault(state) is { } trigger)
            Require<Animator>().SetTrigger(trigger);
    }
}
