namespace Korvan.Game;

/// <summary>One hit on the pilot, which costs one shield or heart. The default is an ordinary hit.</summary>
public struct PilotHit
{
    public bool isDot;
    public float dotDamages;
    public float dotDuration;

    /// <summary>The attacker, for the passives that strike back.</summary>
    public _Sc_CharaHealthOpti? enemyHealthScript;

    /// <summary>The hit skips shields.</summary>
    public bool onlyHealthDamage;

    /// <summary>The hit ignores dodge, hit and star invulnerability.</summary>
    public bool goesThroughDash;
}
