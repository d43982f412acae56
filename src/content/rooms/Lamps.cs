namespace Korvan.Content;

/// <summary>Clips for machines that count with a row of lamps. The lamps are parts numbered from 1.</summary>
public static class Lamps
{
    /// <summary>At rest with the first few lamps lit.</summary>
    public static RigClip Resting(string name, int lit, int of, string part = "lamp") =>
        new RigClip(name, Move.Idle, 1.4f).Lit(lit, of, part);

    /// <summary>The last of the lit lamps comes on.</summary>
    public static RigClip Lighting(string name, int lit, int of, float seconds, string part = "lamp") =>
        new RigClip(name, Move.Bounce, seconds) { Strength = 0.4f }
            .Lit(lit, of, part)
            .Scale($"{part}-{lit}", (0, 0.4f), (0.35f, 1.5f), (1, 1));

    /// <summary>Puts out all but the first few lamps.</summary>
    public static RigClip Lit(this RigClip clip, int lit, int of, string part = "lamp") =>
        clip.Without([.. Enumerable.Range(lit + 1, of - lit).Select(lamp => $"{part}-{lamp}")]);
}
