namespace Korvan.Game;

/// <summary>The button of one robot: the focus previews it, a press chooses it.</summary>
public sealed class OnSelectPerso : WidgetDriver, ISelectHandler, IDeselectHandler
{
    public HeroDataScriptableObject heroData = null!;
    public SelectionPerso selecPerso = null!;
    public Image portrait = null!;

    public bool isLastChoice { get; private set; }

    public void Select() => selecPerso.Preview(heroData);

    public void Choose() =>
        selecPerso.SelectPerso(selecPerso.charSelectButtonsList.IndexOf(this) + SelectionPerso.FirstSelectionId);

    public void SetChosen(bool chosen)
    {
        isLastChoice = chosen;
        portrait.Sprite = chosen ? heroData.HeroIconSelected : heroData.HeroIcon;
        myAnimator.SetBool("isPressed", chosen);
    }

    public void OnSelect() => Select();

    public void OnDeselect() => selecPerso.EndPreview();
}
