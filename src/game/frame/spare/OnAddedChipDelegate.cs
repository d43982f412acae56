namespace Korvan.Game;

/// <summary>Announces a chip put into a slot.</summary>
public static class OnAddedChipDelegate
{
    public static event Action<int, _Sc_puceData>? onAddedChip;

    public static void UpgradedChip(int index, _Sc_puceData puceData) => onAddedChip?.Invoke(index, puceData);
}
