namespace Korvan.Engine;

/// <summary>Sizes its object to a label: in height if the label wraps, otherwise in width.</summary>
public sealed class FitToText : UiComponent
{
    /// <summary>The label to follow: one on this object, or one that stretches with it.</summary>
    public required Label Label { get; init; }

    /// <summary>The room to add around the text, both sides together.</summary>
    public float Margin { get; set; }

    public float Minimum { get; set; }

    internal void Fit()
    {
        if (Label.Wraps)
            UiRect.Height = Math.Max(Minimum, Label.TextSize.Y + Margin);
        else
            UiRect.Width = Math.Max(Minimum, Label.TextSize.X + Margin);
    }
}
