namespace Korvan.Game;

/// <summary>The statue that lights up in the colour of the chosen crystal.</summary>
public sealed class _Sc_ZodavidoStatue_S110 : SetPieceDriver
{
    public const int Unlit = -1;
    public const int Red = 0;
    public const int Green = 1;
    public const int Blue = 2;

    private static readonly string[] Flags = ["Red", "Green", "Blue"];

    /// <summary>The colour that it takes by itself, a second after it starts.</summary>
    public int colorToSend;

    public void setColorAnim(int color)
    {
        myAnimator.SetBool("Idle", false);
        if (Flags.ElementAtOrDefault(color) is { } flag)
            this.Pulse(myAnimator, flag, Wait.Seconds(0.25f));
    }

    protected override void OnStart() => RunAfter(1, () => setColorAnim(colorToSend));
}
