namespace Korvan.Game;

/// <summary>One figure of the end-of-run screen, with the mark that calls it a record.</summary>
public sealed record ResultRow(UiGroup Group, Label Value, Entity RecordMark)
{
    /// <summary>Whether a time is as good as a best time, where 0 stands for none.</summary>
    public static bool IsBestTime(float time, float best) => best == 0 || time <= best;

    public void Show(string value, bool isRecord)
    {
        Value.Text = value;
        RecordMark.Active = isRecord;
    }
}
