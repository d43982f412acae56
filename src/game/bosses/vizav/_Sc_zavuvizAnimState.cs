namespace Korvan.Game;

/// <summary>The animation states of Vizav's simpler figure.</summary>
public sealed class _Sc_zavuvizAnimState()
    : BossDriver(
        "spawn",
        "idle",
        "attackShotgun",
        "attackPortal",
        "attackHand",
        "attackHandIdle",
        "attackHandRecover",
        "death"
    );
