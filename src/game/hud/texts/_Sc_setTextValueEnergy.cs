namespace Korvan.Game;

/// <summary>Writes a change of energy into a floating text, as a percentage rounded up.</summary>
public sealed class _Sc_setTextValueEnergy : Component
{
    public void receiveText(float HpValue, float maxValue)
    {
        int percent = (int)MathF.Ceiling(HpValue / maxValue * 100);
        Require<Label>().Text = (HpValue >= 0 ? "+" : "") + percent + "%";
    }
}
