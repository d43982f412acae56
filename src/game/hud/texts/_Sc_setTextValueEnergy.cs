namespace Korvan.Game;

/// <summary>Writes a change of energy into a floating text, as a percentage rounded up.</summary>
public sealed class _Sc_setTextValueEnergy : Component
{
    public void receiveText(float HpValue, float maxValue) =>
        Require<Label>().Text = (HpValue >= 0 ? "+" : "") + (int)MathF.Ceiling(HpValue / maxValue * 100) + "%";
}
