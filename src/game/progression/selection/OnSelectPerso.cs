namespace Korvan.Game;

/// <summary>Ties a robot button to its hero and to the selection screen.</summary>
public sealed class OnSelectPerso : Component
{
    /// <summary>The animator's layer that brings the portrait of the chosen robot to life.</summary>
    public const int LivelyLayer = 1;

    public HeroDataAsset heroData = null!;
    public SelectionPerso selecPerso = null!;

    /// <summary>Previews the hero.</summary>
    public void Select() => selecPerso.Preview(heroData);

    /// <summary>Stills the portrait and, with <paramref name="forceUnselect"/>, takes the mark of the choice off it.</summary>
    public void setIconsStart(bool forceUnselect)
    {
        var myAnimator = Require<Animator>();
        myAnimator.SetLayerWeight(0, 1);
        myAnimator.SetLayerWeight(LivelyLayer, 0);
        if (forceUnselect)
            Require<_Sc_charSelectEnvoieAnim>().Release();
    }

    public void Choose() =>
        selecPerso.SelectPerso(selecPerso.charSelectButtonsList.IndexOf(this) + SelectionPerso.FirstSelectionId);
}
