namespace Korvan.Game;

/// <summary>Akrux's animation states.</summary>
public sealed class _Sc_AkruxAnimState()
    : BossDriver(
        "idle",
        "walk",
        "launch",
        "patateStartup",
        "patateLoop",
        "patateTir",
        "patateRecover",
        "rafaleStartup",
        "rafaleLoop",
        "rafaleRecover",
        "death",
        "spawn",
        "spawnStatic"
    )
{
    protected override bool ClearsOnUnknownState => true;

    public void setAnimatorParameter() => setanimator();
}
