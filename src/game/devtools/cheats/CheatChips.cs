namespace Korvan.Game;

/// <summary>The tab that hands out chips.</summary>
public sealed class CheatChips : CheatItems<_Sc_puceData>
{
    /// <summary>Shows how many chips the inventory holds.</summary>
    public Label m_Selected = null!;

    public void SetCount(int count) => m_Selected.Text = $"{count}";

    protected override void OnEnabled() =>
        SetCount(Sc_ChipSlots.Exists ? Sc_ChipSlots.instance.puceInventoryList.Count : 0);

    protected override void Init(WeaponButton button, _Sc_puceData asset) => button.Init(asset);
}
