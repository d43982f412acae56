namespace Korvan.Game;

/// <summary>A salvo of lasers in random directions.</summary>
public sealed class _Sc_DedavuRandomLasers : Component
{
    [Unbuilt]
    public void ManualStart(_Sc_CharaHealthOpti? charaSent) { }

    [Unbuilt]
    public void cancelLasers() { }

    public _Sc_pistolBullet? orbSource;
}
