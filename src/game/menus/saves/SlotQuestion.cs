namespace Korvan.Game;

/// <summary>A question about a save slot, whose number stands between the two halves of the text.</summary>
public sealed record SlotQuestion(_Sc_LoadTextlanguage Start, Label Number, _Sc_LoadTextlanguage End)
{
    /// <param name="key">The first half's key, to which the second half's adds "End".</param>
    /// <param name="slot">From 0.</param>
    public void Ask(string key, int slot)
    {
        Start.setText(key);
        Number.Text = $"{slot + 1}";
        End.setText($"{key}End");
    }
}
