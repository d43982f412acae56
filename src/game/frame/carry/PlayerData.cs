namespace Korvan.Game;

/// <summary>What the player has gathered, carried in memory from one biome's scene to the next.</summary>
public sealed class PlayerData : SurvivingSingleton<PlayerData>
{
    public int Keys;
    public int Crebuks;
    public int Feraille;
    public int Shield;
    public int MaxHealth;
    public int CurrentHealth;

    private _Sc_weaponData? m_Weapon;
    private _Sc_tacticalAbility? m_Ability;
    private List<_Sc_puceData> m_Chips = [];
    private List<_Sc_puceData?> m_EnquippedChips = [];
    private List<_Sc_passiveAsset> m_Passives = [];

    /// <summary>Whether a build is carried. The hearts cannot tell, since a pilot can live on shields alone.</summary>
    public bool IsCarrying { get; private set; }

    public void Save()
    {
        var hub = Sc_Cerveau.instance;
        IsCarrying = true;
        CurrentHealth = hub._sc_piloteHealth.CurrentHealth;
        Shield = hub._sc_piloteHealth.currentShield;
        MaxHealth = hub._sc_piloteHealth.maxhealth;
        Keys = _Sc_KeysInventory.instance.keysNumber;
        Crebuks = _Sc_moneyManager.instance.crebuksCount;
        Feraille = _Sc_moneyManager.instance.ferailleCount;
        m_Weapon = hub.sc_player_fire.myWeaponData;
        m_Ability = hub._sc_tacticalAbilityLauncher._sc_tacticalAbility;
        m_Chips = [.. Sc_ChipSlots.instance.puceInventoryList];
        m_Passives = [.. Sc_EndStats.instance.ListPassif];
        m_EnquippedChips = [.. Sc_ChipSlots.instance.PucesList];
    }

    /// <summary>Gives back weapon, ability, chips and passives. Hearts, keys and money are read by their owners.</summary>
    public void Load()
    {
        var hub = Sc_Cerveau.instance;
        if (m_Weapon != null)
        {
            hub.sc_player_fire.myWeaponData = m_Weapon;
            hub.sc_player_fire.checkWeapon();
        }
        if (m_Ability != null)
            hub._sc_tacticalAbilityLauncher.changeAbility(m_Ability);
        if (m_Chips.Count > 0)
        {
            Sc_ChipSlots.instance.puceInventoryList = [.. m_Chips];
            _Sc_persoRecap_Inventory.instance.delayGenerateInventory();
        }
        if (m_Passives.Count > 0)
        {
            Sc_EndStats.instance.ListPassif = [.. m_Passives];
            foreach (var passive in m_Passives)
                hub._sc_playerPassiveStats.unlockPassive(
                    passive.branch,
                    passive.passiveRef,
                    isForced: true,
                    isReplay: true
                );
        }
        for (var slot = 0; slot < m_EnquippedChips.Count; slot++)
            if (m_EnquippedChips[slot] is { } chip)
                Sc_ChipSlots.instance.forceEquipChip(slot, chip);
    }

    public void Clear()
    {
        _Sc_playerExperience.CurrentLevel = 1;
        IsCarrying = false;
        Keys = Crebuks = Feraille = Shield = MaxHealth = CurrentHealth = 0;
        m_Weapon = null;
        m_Ability = null;
        m_Chips.Clear();
        m_EnquippedChips.Clear();
        m_Passives.Clear();
    }
}
