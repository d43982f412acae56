namespace Korvan.Game;

/// <summary>The animation states of the crystal that holds Virivavo.</summary>
public sealed class _Sc_VirivavoCrystalAnimState() : BossDriver("idle", "spawn")
{
    protected override bool ClearsOnUnknownState => true;
}
