namespace Korvan.Game;

/// <summary>What one upgrade button stands for and how it looks: unknown, for sale or bought.</summary>
public sealed class _Sc_ComposUpButtonSettings : Component
{
    public Image status = null!;
    public Image picto = null!;
    public Label unknownText = null!;
    public Color whiteColor = Color.White;
    public Color greyColor = new(0.5f, 0.5f, 0.5f);
    public bool unlocked;
    public int composUpNumber;

    private HeroDataScriptableObject.ComposUp? upgrade;

    public bool available => upgrade != null;
    public string idToSend => upgrade?.id ?? "";
    public _Sc_puceData? _compoData => upgrade?.ComposUpdata;
    public int levelRequired => upgrade?.Levelrequied ?? 0;
    public string composUpName => _compoData?.composUpName ?? "compoNullName";
    public string composUpDescription => _compoData?.composUpDescription ?? "compoNullDes";

    /// <param name="shown">Null while the hero's level is too low for it.</param>
    /// <param name="bought">Whether it has been paid for.</param>
    /// <param name="number">Its place in the hero's table.</param>
    public void updateComposup(HeroDataScriptableObject.ComposUp? shown, bool bought, int number)
    {
        upgrade = shown;
        unlocked = available && bought;
        composUpNumber = number;
        upadetDisplay(false);
    }

    public void upadetDisplay(bool forceUnlock)
    {
        unlocked |= forceUnlock;
        unknownText.Entity.Active = !available;
        status.Entity.Active = available && !unlocked;
        picto.Entity.Active = available;
        picto.Sprite = _compoData?.composUpIcon;
        picto.Color = unlocked ? whiteColor : greyColor;
    }
}
