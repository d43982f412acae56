namespace Korvan.Game;

/// <summary>Zibal's animation states.</summary>
public sealed class _Sc_zibalAnimState()
    : BossDriver(
        "idle",
        "dashStartup",
        "dashDeplacement",
        "dashAttack",
        "dashRecover",
        "estocStartup",
        "estocCharge",
        "estocAttack",
        "estocLoop",
        "estocRecover",
        "slashStartup",
        "slashLoop",
        "slashRecover",
        "shurikenStartup",
        "shurikenLanding",
        "shurikenInvoc",
        "shurikenLoop",
        "shurikenRecover",
        "death",
        "spawn",
        "spawnStatic"
    )
{
    protected override bool ClearsOnUnknownState => true;
}
