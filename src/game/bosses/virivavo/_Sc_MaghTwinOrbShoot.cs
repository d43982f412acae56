namespace Korvan.Game;

/// <summary>What a twin orb lets loose when it ends: the shots of its guns, or a salvo of lasers.</summary>
public sealed class _Sc_MaghTwinOrbShoot : Component
{
    public bool useProjectiles = true;
    public List<_Sc_attkEnnemy> _attks = [];
    public _Sc_DedavuRandomLasers? _lasers;

    public void ManualStart(_Sc_CharaHealthOpti? _chara)
    {
        if (!useProjectiles)
        {
            _lasers?.ManualStart(_chara);
            return;
        }

        foreach (var gun in _attks)
        {
            gun.resetCd();
            gun.checkTirLaunch(_chara);
        }
    }
}
