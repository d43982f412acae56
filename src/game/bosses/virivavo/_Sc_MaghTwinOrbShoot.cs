namespace Korvan.Game;

/// <summary>Fires the lasers or shots of a twin orb.</summary>
public sealed class _Sc_MaghTwinOrbShoot : Component
{
    public _Sc_DedavuRandomLasers? lasers;

    [Unbuilt]
    public void ManualStart(_Sc_CharaHealthOpti? _chara) { }
}
