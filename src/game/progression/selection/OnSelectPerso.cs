namespace Korvan.Game;

/// <summary>Ties a robot button to its hero and to the selection screen.</summary>
public sealed class OnSelectPerso : Component
{
    public HeroDataScriptableObject heroData = null!;
    public SelectionPerso selecPerso = null!;

    /// <summary>Previews the hero.</summary>
    public void Select() => selecPerso.Preview(heroData);

    public void Choose() =>
        selecPerso.SelectPerso(selecPerso.charSelectButtonsList.IndexOf(this) + SelectionPerso.FirstSelectionId);
}
