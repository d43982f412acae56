namespace Korvan.Game;

/// <summary>The run's keys, and their number on the HUD.</summary>
public sealed class _Sc_KeysInventory : Singleton<_Sc_KeysInventory>
{
    private const int TextChild = 1;
    private const int EndlessKeys = 999;

    public int keysNumber;

    /// <summary>Keys are neither gained nor spent.</summary>
    public bool infiniteKeys;

    private Label keyText => Entity[TextChild].Require<Label>();

    public void addkey() => SetKeys(infiniteKeys ? keysNumber : keysNumber + 1);

    public void removeKey(int keyRemoved) => SetKeys(infiniteKeys ? keysNumber : keysNumber - keyRemoved);

    public void getInfiniteKeys()
    {
        infiniteKeys = true;
        SetKeys(EndlessKeys);
    }

    public void resetUi() => SetKeys(0);

    protected override void OnStart() => SetKeys(PlayerData.instance.Keys);

    private void SetKeys(int number)
    {
        keysNumber = number;
        keyText.Text = $"{number}";
    }
}
