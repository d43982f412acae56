namespace Korvan.Engine;

/// <summary>A text broken into lines. All its measures are in ems, so one layout serves any size.</summary>
internal sealed class TextLayout
{
    private const string NeverStartsALine =
        "、。，．！？：；）」』】》〉…ー々・ぁぃぅぇぉっゃゅょァィゥェォッャュョ,.!?:;)%";
    private const string NeverEndsALine = "（「『【《〈(";
    private const float Slack = 1e-3f;

    private float lineHeight;

    public List<Letter> Letters { get; } = [];
    public List<Line> Lines { get; } = [];

    /// <summary>The widest line by the height of all lines.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>Whether a word was too long for a line of its own and had to be cut.</summary>
    public bool CutsAWord { get; private set; }

    public void Read(string text, TextStyle style)
    {
        Markup.Parse(text, style, Letters);
        lineHeight = style.LineHeight;
    }

    public void Wrap(float width)
    {
        Lines.Clear();
        Size = Vector2.Zero;
        CutsAWord = false;
        for (var start = 0; start < Letters.Count; )
        {
            var end = EndOfLine(start, width + Slack);
            AddLine(start, end);
            start = end;
        }
    }

    public bool FitsIn(Vector2 room) =>
        !CutsAWord && Size.X <= room.X + Slack && Size.Y - (lineHeight - 1) <= room.Y + Slack;

    private int EndOfLine(int start, float width)
    {
        var lastBreak = start;
        var pen = 0f;
        for (var i = start; i < Letters.Count; i++)
        {
            var character = Letters[i].Character;
            if (character == '\n')
                return i + 1;
            if (i > start && MayBreak(Letters[i - 1].Character, character))
                lastBreak = i;

            pen += Letters[i].Advance;
            if (pen <= width || character == ' ' || i == start)
                continue;

            CutsAWord |= lastBreak == start;
            return lastBreak > start ? lastBreak : i;
        }
        return Letters.Count;
    }

    private static bool MayBreak(char before, char after)
    {
        if (after == ' ' || NeverStartsALine.Contains(after) || NeverEndsALine.Contains(before))
            return false;

        return before == ' '
            || (before == '-' && char.IsLetter(after))
            || FontMetrics.IsWide(before)
            || FontMetrics.IsWide(after);
    }

    private void AddLine(int start, int end)
    {
        while (end > start && Letters[end - 1].Character is ' ' or '\n')
            end--;

        var width = 0f;
        var scale = 1f;
        for (var i = start; i < end; i++)
        {
            width += Letters[i].Advance;
            scale = Math.Max(scale, Letters[i].Scale);
        }

        // Capitals sit in the middle of their line, so a single line looks centred in its box.
        var baseline = Size.Y + scale * (lineHeight + FontMetrics.CapHeight) / 2;
        Lines.Add(new Line(start, end, width, baseline));
        Size = new Vector2(Math.Max(Size.X, width), Size.Y + scale * lineHeight);
    }

    /// <summary>A run of letters, with its baseline measured down from the top of the text.</summary>
    public readonly record struct Line(int Start, int End, float Width, float Baseline);
}
