namespace Korvan.Game;

/// <summary>One of the three offer cards of the passive menu.</summary>
public sealed class PassiveCard : Component
{
    public _Sc_randomPassive offer = null!;
    public Button button = null!;
    public Image picture = null!;
    public _Sc_LoadTextlanguage title = null!;
    public _Sc_LoadTextlanguage description = null!;

    /// <summary>The card's dress in each branch's colour; one is shown.</summary>
    public readonly List<Entity> branchLooks = [];

    public void infoPassif(int branch)
    {
        Entity.Active = true;
        for (int i = 0; i < branchLooks.Count; i++)
            branchLooks[i].Active = i == branch;
        var passive = offer.passiveData!;
        picture.Sprite = passive.passiveSprite;
        title.setText(passive.passiveName);
        description.setText(passive.passiveDescription);
    }
}
