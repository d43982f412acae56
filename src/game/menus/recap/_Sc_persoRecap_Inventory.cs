namespace Korvan.Game;

/// <summary>The list of the chips that are carried but not equipped.</summary>
public sealed class _Sc_persoRecap_Inventory : Singleton<_Sc_persoRecap_Inventory>
{
    private static readonly Wait RebuildDelay = Wait.Real(0.05f);

    public Entity chipsInventoryParent = null!;
    public Label chipsInventoryCountText = null!;
    public Template chipInventoryObj = null!;

    private Sequence rebuild;

    /// <summary>The entries are about to be replaced, and would take the focus with them.</summary>
    public bool IsStale => rebuild.IsRunning;

    /// <summary>The entries in order, without those that are on their way out.</summary>
    public List<_Sc_persoRecap_ChipInIventory> Entries =>
        chipsInventoryParent
            .GetAllInChildren<_Sc_persoRecap_ChipInIventory>(includeInactive: true)
            .FindAll(entry => !entry.Entity.IsDoomed);

    public void generateIventory(List<_Sc_puceData> chips)
    {
        foreach (var chip in chips)
        {
            var entry = chipInventoryObj.Spawn(chipsInventoryParent).Require<_Sc_persoRecap_ChipInIventory>();
            entry.closeDropMenu(refocus: false);
            entry.setPuce(chip);
        }
        setIndex();
        chipsInventoryCountText.Text = $"{chips.Count}/{Sc_ChipSlots.instance.inventoryLimit}";
    }

    public void cleanInventory()
    {
        foreach (var entry in chipsInventoryParent.Children)
            entry.Destroy();
    }

    public void Rebuild()
    {
        cleanInventory();
        generateIventory(Sc_ChipSlots.instance.puceInventoryList);
    }

    /// <summary>Rebuilds shortly. While the list is hidden nothing happens, since each opening rebuilds it.</summary>
    public void delayGenerateInventory() => rebuild = RunAfter(RebuildDelay, Rebuild);

    /// <summary>Numbers the entries by their places.</summary>
    public void setIndex()
    {
        foreach (var (index, entry) in Entries.Index())
            entry.inventoryIndex = index;
    }
}
