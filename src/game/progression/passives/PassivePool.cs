namespace Korvan.Game;

/// <summary>The passives of one branch that can still be offered in this run.</summary>
public abstract class PassivePool<T> : Singleton<T>
    where T : PassivePool<T>
{
    private _Sc_passiveAsset[] backUpList = [];

    public List<_Sc_passiveAsset> Offers { get; init; } = [];

    public void ResetList()
    {
        Offers.Clear();
        Offers.AddRange(backUpList);
    }

    protected override void OnInstanceCreated() => backUpList = [.. Offers];
}
