namespace Korvan.Game;

/// <summary>The tooltip of an equipped chip.</summary>
public sealed class ChipTooltip : Component
{
    public RarityBanner Banner = null!;
    public _Sc_LoadTextlanguage Description = null!;

    public void Show(_Sc_puceData chip)
    {
        Banner.Show(chip);
        Description.setText(chip.description);
        Entity.Active = true;
    }
}
