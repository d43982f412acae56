namespace Korvan.Game;

/// <summary>The sarcophagus out of which Vizav rises.</summary>
public sealed class _Sc_vizavSarcophage : Component
{
    [Unbuilt]
    public void Open() { }

    [Unbuilt]
    public void resetAnim() { }
}
