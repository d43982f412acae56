namespace Korvan.Engine;

/// <summary>The world's two random streams, kept apart so that presentation never changes a run.</summary>
public static class Rng
{
    /// <summary>For everything that decides what happens.</summary>
    public static RandomSource Rules => World.Current.RulesRandom;

    /// <summary>For particles, shakes and the variation of sounds.</summary>
    public static RandomSource Visual => World.Current.VisualRandom;
}
