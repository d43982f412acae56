namespace Korvan.Game;

/// <summary>The offer on one card of the passive menu.</summary>
public sealed class _Sc_randomPassive : Component
{
    public _Sc_passiveAsset? passiveData;

    private int branch;

    public bool CanBeLearnt => passiveData != null && passiveData != Nothing;

    private static _Sc_passiveAsset Nothing => _Sc_nullPassiveHolder.instance.nullPassive;

    public void Init(int branchId, bool generatePassive)
    {
        if (!generatePassive)
            return;
        branch = branchId;
        getAPassive();
    }

    public void getAPassive() =>
        passiveData = PassivePools.Of(branch) is { Count: > 0 } pool ? Rng.Rules.Pick(pool) : Nothing;

    public _Sc_passiveAsset getDesiredPassive(int branch, int index) =>
        PassivePools.Of(branch).ElementAtOrDefault(index) ?? Nothing;

    public void chosePassive(bool isForced)
    {
        if (CanBeLearnt)
            Sc_Cerveau.instance._sc_playerPassiveStats.unlockPassive(
                passiveData!.branch,
                passiveData.passiveRef,
                isForced
            );
    }
}
