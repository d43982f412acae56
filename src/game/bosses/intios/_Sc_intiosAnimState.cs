namespace Korvan.Game;

/// <summary>Intios's animation states.</summary>
public sealed class _Sc_intiosAnimState()
    : BossDriver(
        "spawn",
        "idle",
        "attackbeyblade",
        "attackcharge",
        "attackcrirafale",
        "attackvague",
        "attacktotem",
        "attackloopbeyblade",
        "attackloopcharge",
        "attackloopcrirafale",
        "attackloopvague",
        "recoverbeyblade",
        "recovercharge",
        "recovercrirafale",
        "recovervague",
        "death",
        "stun"
    );
