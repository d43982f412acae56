namespace Korvan.Game;

/// <summary>The two tabs of upgrades, one for each attack.</summary>
public sealed class _Sc_ComposUpOngletManager : Component
{
    public readonly List<ComposUpGroup> ComposUpGroupTable = [];
    public _Sc_OnselectPlayButton _playButton = null!;
    public UiGroup _korvansButtonCanvs = null!;
    public _Sc_ComposUpDescription _composupDescription = null!;

    public void setGroup(int target, bool reset, HeroDataAsset? hero)
    {
        for (int i = 0; i < ComposUpGroupTable.Count; i++)
        {
            var group = ComposUpGroupTable[i];
            group.canvasGroup.Show(i == target);
            group
                .canvasGroup.Require<_Sc_ComposUpOngletAnim>()
                .setState(i == target ? UpgradePanelDriver.Open : UpgradePanelDriver.Hide);
            group._ongletButton.SetInUse(i == target);
        }
        if (reset && hero != null)
            ChangeKorvan(hero);
    }

    /// <summary>Unequips everything, and gives each attack the room that the hero's level allows.</summary>
    public void ChangeKorvan(HeroDataAsset hero)
    {
        _composupDescription.ShowHelp();
        ComposUpGroupTable[0].Describe(hero.PrimaryIcon, hero.PrimaryTitle, hero.PrimaryDescription);
        ComposUpGroupTable[1].Describe(hero.SecondaryIcon, hero.SecondaryTitle, hero.SecondaryDescription);
        ComposUpGroupTable[0].Reset(hero.SavedLevel >= HeroLevels.composUpSlot1Level ? 2 : 1);
        ComposUpGroupTable[1].Reset(hero.SavedLevel >= HeroLevels.composUpSlot2Level ? 2 : 1);
    }

    public void ChangeComposUpLineUp(int type, _Sc_OnSelectComposUpButton button, bool add)
    {
        if (add)
            ComposUpGroupTable[type].Add(button);
        else
            ComposUpGroupTable[type].Remove(button);
    }

    /// <summary>Locks the rest of the screen for a purchase, or frees it again.</summary>
    public void buttonDesactivationForUnlock(int group, bool active)
    {
        Allow(ComposUpGroupTable[group].canvasGroup, active);
        Allow(_korvansButtonCanvs, active);
        _playButton.activateButton(active);
        foreach (var tab in ComposUpGroupTable)
            tab._ongletButton.Require<Button>().Interactable = active;
    }

    private static void Allow(UiGroup group, bool allowed) => group.Interactable = group.BlocksPointer = allowed;
}
