namespace Korvan.Game;

/// <summary>The laser with which a shuriken ends.</summary>
public sealed class _Sc_VirivavoShurikenLaser : Component
{
    public _Sc_pistolBullet? source;

    [Unbuilt]
    public void ManualStart(_Sc_CharaHealthOpti? _charaSent, Entity? target) { }

    [Unbuilt]
    public void callSign(bool activate) { }

    [Unbuilt]
    public void cancelLaser() { }
}
