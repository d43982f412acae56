namespace Korvan.Game;

/// <summary>Pops up when the pilot gains a shield.</summary>
public sealed class _Sc_shieldTextLifetime : GainText
{
    public void ManualStart() => Begin();
}
