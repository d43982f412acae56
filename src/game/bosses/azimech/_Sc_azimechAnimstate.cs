namespace Korvan.Game;

/// <summary>Azimech's animation states.</summary>
public sealed class _Sc_azimechAnimstate()
    : BossDriver(
        "idle",
        "launch",
        "projSideStartup",
        "projSideLoop",
        "projSideLaunch",
        "projSideRecover",
        "essaimStartup",
        "essaimLoop",
        "essaimRecover",
        "vagueStartup",
        "vagueCharge",
        "vagueRecover",
        "death"
    )
{
    protected override bool ClearsOnUnknownState => true;
}
