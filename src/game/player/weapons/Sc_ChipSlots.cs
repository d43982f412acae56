namespace Korvan.Game;

/// <summary>The chips in the weapon's slots and those in the bag. Every equipping and unequipping passes through here.</summary>
public sealed class Sc_ChipSlots : Singleton<Sc_ChipSlots>
{
    /// <summary>Callers test this before they add.</summary>
    public int inventoryLimit = 10;
    public int maxSlots = 6;

    /// <summary>The bag, in order of arrival.</summary>
    public List<_Sc_puceData> puceInventoryList = [];

    /// <summary>The slots; an empty one holds null.</summary>
    public readonly List<_Sc_puceData?> PucesList = [];

    public _Sc_pucesBonus sc_pucesBonus => _Sc_pucesBonus.instance;

    public _Sc_puceData? GetPuceAt(int index) => PucesList[index];

    /// <summary>A chip that was in the slot is overwritten, and its bonus stays.</summary>
    public void forceEquipChip(int index, _Sc_puceData? puceData)
    {
        PucesList[index] = puceData;
        onPuceAdded(puceData, index);
    }

    /// <summary>Equips a chip from the bag. What was in the slot takes its place there.</summary>
    public void PuceSwitch(int index, _Sc_puceData puceData, _Sc_persoRecap_ChipInIventory _sc_chipInIventory)
    {
        if (PucesList[index] is { } worn)
        {
            _sc_chipInIventory.onPuceEquiped(destroy: false, worn);
            puceInventoryList[_sc_chipInIventory.inventoryIndex] = worn;
            _Sc_persoRecap_Inventory.instance.setIndex();
            onPuceRemoved(worn, index);
        }
        else
            _sc_chipInIventory.onPuceEquiped(destroy: true, newPuceData: null);
        forceEquipChip(index, puceData);
    }

    public void PuceRemoval(int index, _Sc_puceData? _puceData = null)
    {
        // Emptied first, since the second attack's cooldown counts the chips that are left.
        var worn = PucesList[index];
        PucesList[index] = null;
        onPuceRemoved(worn, index);
    }

    /// <param name="_puceObj">The pickup that the chip came from, which is used up.</param>
    public void addPuceToInventory(_Sc_puceData _sc_puceData, Entity? _puceObj = null)
    {
        puceInventoryList.Add(_sc_puceData);
        if (_puceObj != null)
            destroyPucePickedUp(_puceObj);
        RebuildBagView();
    }

    public void destroyPucePickedUp(Entity pickUpObj)
    {
        var pickUp = pickUpObj.Require<_Sc_puceObject>();
        pickUp.checkPrice();
        pickUp.pickPuce();
        pickUp.cursedItemLaunchDestroy();
        pickUp.S104LaunchCombat();
        pickUp.Enabled = true;
        pickUp.disable();
    }

    public void removePuceFromInventory(_Sc_puceData _sc_puceData)
    {
        puceInventoryList.Remove(_sc_puceData);
        RebuildBagView();
    }

    /// <summary>Empties slots and bag for a new run. The bonuses are the caller's to clear.</summary>
    public void resetStats()
    {
        puceInventoryList.Clear();
        PucesList.Clear();
        PucesList.AddRange(new _Sc_puceData?[maxSlots]);
    }

    public void onPuceAdded(_Sc_puceData? puceData, int index)
    {
        if (puceData == null)
            return;
        sc_pucesBonus.getBonus(puceData);
        _Sc_AbilitiesHud.instance.updateChips(puceData, index, add: true);
    }

    public void onPuceRemoved(_Sc_puceData? puceData, int index)
    {
        if (puceData == null)
            return;
        sc_pucesBonus.removeBonus(puceData);
        _Sc_AbilitiesHud.instance.updateChips(puceData, index, add: false);
    }

    protected override void OnInstanceCreated() => resetStats();

    private static void RebuildBagView()
    {
        if (_Sc_persoRecap_Inventory.Exists)
            _Sc_persoRecap_Inventory.instance.delayGenerateInventory();
    }
}
