namespace Korvan.Game;

/// <summary>The animation states of Vizav and of his clones.</summary>
public sealed class _Sc_vizavAnimState()
    : BossDriver(
        "idle",
        "attaque main",
        "attaque main loop",
        "attaque main recover",
        "attaque orbe",
        "attaque orbe loop",
        "attaque orb recover",
        "attaque rapide",
        "attaque rapide loop",
        "attaque rapide recover",
        "pif",
        "pif charge loop",
        "pif explo",
        "pif explo loop",
        "pif recover",
        "shotgun",
        "pif rapide",
        "attaque main shoot",
        "attaque main shoot loop",
        "attaque main shoot recover"
    )
{
    private const int CloneStates = 16;

    /// <summary>A clone has no animation for the last four states.</summary>
    public bool isClone;

    public override void setanimator()
    {
        for (int i = 0; i < (isClone ? CloneStates : Parameters.Count); i++)
            _animator?.SetBool(Parameters[i], i == State);
    }
}
