namespace Korvan.Game;

/// <summary>Plays one effect of a table after a delay.</summary>
public sealed class _Sc_ennemyLaunchFx : Component
{
    public List<EnemyFx> fxTable = [];

    public void callFx(int requiredFxId, float delay) =>
        RunAfter(delay, () => fxTable[requiredFxId].Play(Get<_Sc_EnemyState>() is { isSlowed: true }));
}
