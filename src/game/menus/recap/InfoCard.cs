namespace Korvan.Game;

/// <summary>A name and a description, with a picture and a backdrop where the place has them.</summary>
public sealed class InfoCard : Component
{
    public _Sc_LoadTextlanguage? Title;
    public _Sc_LoadTextlanguage Description = null!;
    public Image? Icon;
    public Image? Backdrop;

    /// <summary>Takes text keys; with none for the description, that is cleared.</summary>
    public void Show(string title, string? description, Sprite? icon = null)
    {
        Title?.setText(title);
        if (description == null)
            Description.Clear();
        else
            Description.setText(description);
        if (Icon == null)
            return;
        Icon.Sprite = icon;
        Icon.Enabled = icon != null;
    }
}
