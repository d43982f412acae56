namespace Korvan.Game;

/// <summary>Writes a change of energy into a floating text, as a percentage rounded up.</summary>
public sealed class _Sc_setTextValueEnergy : Component
{
    private int percent;
    private bool isGain;

    public void receiveText(float HpValue, float maxValue)
    {
        (percent, isGain) = ((int)MathF.Ceiling(HpValue / maxValue * 100), HpValue >= 0);
        Write();
    }

    /// <summary>Adds another text's figure to its own, unless one is a gain and the other a loss.</summary>
    public bool Absorb(_Sc_setTextValueEnergy other)
    {
        if (other.isGain != isGain)
            return false;
        percent += other.percent;
        Write();
        return true;
    }

    private void Write() => Require<Label>().Text = (isGain ? "+" : "") + percent + "%";
}
