namespace Korvan.Game;

/// <summary>
/// What a screen that opens by itself ignores for a moment: the presses of a player who is still firing, picking things
/// up or skipping what came before.
/// </summary>
public static class StrayPresses
{
    public static readonly Wait Over = Wait.Real(0.7f);

    /// <summary>Makes a screen deaf to clicks, taps and the submit button until they are over.</summary>
    public static void IgnoreStrayPresses(this Component screen)
    {
        var canvas = screen.Require<Canvas>();
        canvas.TakesPointer = false;
        screen.RunAfter(Over, () => canvas.TakesPointer = true);
    }
}
