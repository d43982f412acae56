namespace Korvan.Engine;

/// <summary>A finished sound: stems laid out on a loop. One that comes back in a piece of music is stored only once.</summary>
/// <param name="Frames">The length of the loop. A stem that passes its end goes on at its start.</param>
/// <param name="Parts">Each stem, with the frames at which it begins.</param>
public sealed record Recording(int Frames, (Stem Stem, int[] Starts)[] Parts)
{
    public Recording(Waveform waveform)
        : this(waveform.Frames, [(Stem.Of(waveform), [0])]) { }

    public int Bytes => Parts.Sum(part => part.Stem.Bytes);

    /// <summary>The samples as floats again, for measuring.</summary>
    public Waveform Unpack()
    {
        const int BlockFrames = 4096;
        var waveform = new Waveform(Frames, Parts.Any(part => part.Stem.IsStereo));
        Span<Vector2> block = stackalloc Vector2[BlockFrames];
        for (int start = 0; start < Frames; start += BlockFrames)
        {
            Read(block, start, 1);
            for (int i = 0; i < Math.Min(BlockFrames, Frames - start); i++)
                (waveform.Left[start + i], waveform.Right[start + i]) = (block[i].X, block[i].Y);
        }
        return waveform;
    }

    /// <summary>Fills a block with the left and right values at evenly spaced positions, which may lie between frames.</summary>
    internal void Read(Span<Vector2> block, double position, double step)
    {
        block.Clear();
        foreach (var (stem, starts) in Parts)
        foreach (int start in starts)
        {
            double within = (position + Frames - start) % Frames;
            if (within < stem.Frames || within + step * block.Length > Frames)
                stem.AddTo(block, within, step, Frames);
        }
    }
}
