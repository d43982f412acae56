namespace Korvan.Engine;

/// <summary>
/// A loop of music, as the scores that sound together in each of its equally long sections. A score rings on into the
/// next section, so there is no seam; one that is shorter than its section repeats, and repeats take no memory.
/// </summary>
public sealed record Arrangement(int SectionFrames, IReadOnlyList<Score[]> Sections)
{
    private int Frames => SectionFrames * Sections.Count;

    public SoundClip ToClip(string name) => new(name, (float)Frames / Waveform.Rate, Record);

    private Recording Record()
    {
        var entries =
            from section in Sections.Index()
            from score in section.Item
            from lap in Enumerable.Range(0, SectionFrames / score.Frames)
            group section.Index * SectionFrames + lap * score.Frames by score;
        var parts =
            from alike in entries.GroupBy(starts => (starts.Key.Frames, starts.Key.IsStereo))
            let desk = new MixingDesk(alike.Key.Frames, alike.Key.IsStereo)
            from starts in alike
            select (desk.Record(starts.Key), starts.ToArray());
        return new(Frames, [.. parts]);
    }
}
