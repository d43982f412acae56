namespace Korvan.Game;

/// <summary>Ties one of Vizav's hands to his health.</summary>
public sealed class _Sc_VeruvuHandHealthData : Component
{
    public _Sc_CharaHealthOpti _bossHealth = null!;

    public float damageMultiplicator;
}
