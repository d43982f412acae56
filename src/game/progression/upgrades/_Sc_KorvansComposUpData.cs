namespace Korvan.Game;

/// <summary>Fills the upgrade buttons for a hero.</summary>
public sealed class _Sc_KorvansComposUpData : Singleton<_Sc_KorvansComposUpData>
{
    /// <summary>By upgrade number.</summary>
    public readonly List<_Sc_ComposUpButtonSettings> composUpbuttonList = [];

    public int currentHero;

    public int getCurrentHero() => currentHero;

    public void getComposUpAvailable(HeroDataAsset hero)
    {
        currentHero = hero.HeroId;
        bool[] bought = _Sc_DataToSave.instance.BoughtUpgrades(currentHero);
        for (int i = 0; i < hero.ComposUpTirTable.Count; i++)
        {
            var upgrade = hero.ComposUpTirTable[i];
            composUpbuttonList[i]
                .updateComposup(hero.SavedLevel >= upgrade.Levelrequied ? upgrade : null, bought[i], i);
        }
    }

    public void disableButtons() => EnableAll(false);

    public void enableButtons() => EnableAll(true);

    private void EnableAll(bool enabled)
    {
        foreach (var settings in composUpbuttonList)
            settings.Entity.GetInChildren<Button>()!.Interactable = enabled;
    }
}
