namespace Korvan.Game;

/// <summary>The card that describes the selected pickup. Only one is open at a time.</summary>
public abstract class PickUpCard : WorldCard
{
    public _Sc_LoadTextlanguage _sc_loadTextLanguageDescription = null!;
    public _Sc_LoadTextlanguage typeAndRarityText = null!;
    public Image icon = null!;
    public Entity priceBubble = null!;
    public Label priceText = null!;

    private bool hasPrice;

    private Vector2 baseScale;
    private Label? priceSource;

    /// <summary>Closes every open card but <paramref name="kept"/>.</summary>
    public static void CloseAll(WorldCard? kept = null)
    {
        foreach (var card in Scene.All<PickUpCard>())
            if (card != kept)
                card.desactivation();
    }

    protected override void OnCreated()
    {
        baseScale = Entity.LocalScale;
        base.OnCreated();
    }

    // Coins may arrive while the card is open, and make its price payable.
    protected override void OnLateFrame()
    {
        if (hasPrice && priceSource != null)
            (priceText.Text, priceText.Color) = (priceSource.Text, priceSource.Color);
    }

    public void manualStart() => Entity.LocalScale = baseScale;

    public void activation()
    {
        manualStart();
        SetOpen(true);
    }

    /// <summary>Shows what every card has. <paramref name="kindKeys"/> names the kind of thing, by rarity.</summary>
    protected void Describe(
        string nameKey,
        string descriptionKey,
        Sprite? picture,
        int rarity,
        ReadOnlySpan<string> kindKeys
    )
    {
        look.Show(rarity);
        _sc_loadTextLanguageName.setText(nameKey);
        _sc_loadTextLanguageDescription.setText(descriptionKey);
        if (Rarity.IsValid(rarity))
            typeAndRarityText.setText(kindKeys[rarity]);
        icon.Sprite = picture;
    }

    protected void ShowPrice(bool isPriced, Label? source)
    {
        priceBubble.Active = hasPrice = isPriced;
        priceSource = source;
        OnLateFrame();
    }
}
