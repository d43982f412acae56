namespace Korvan.Game;

/// <summary>Moves the passive menu from one step to the next.</summary>
public sealed class _Sc_passifsMenuAnimations : WidgetDriver
{
    public const int Open = 1;
    public const int Cards = 2;

    /// <summary>Closes without a pick. The next three states close on the first, second and third card.</summary>
    public const int Close = 4;
    private static readonly string?[] Triggers =
    [
        "start",
        "open",
        "phase2",
        null,
        "close",
        "closePassive1",
        "closePassive2",
        "closePassive3",
    ];

    private int state;

    public void setState(int newState)
    {
        state = newState;
        if (Triggers.ElementAtOrDefault(state) is { } trigger)
            myAnimator.SetTrigger(trigger);
    }
}
