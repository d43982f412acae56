namespace Korvan.Game;

/// <summary>What one upgrade button stands for and how it looks: unknown, for sale or bought.</summary>
public sealed class _Sc_ComposUpButtonSettings : Component
{
    /// <summary>Wears <see cref="lockImage"/> while the upgrade is for sale.</summary>
    public Image status = null!;
    public Sprite? lockImage;
    public Image picto = null!;
    public Label unknownText = null!;
    public Color whiteColor = Color.White;
    public Color greyColor = new(0.5f, 0.5f, 0.5f);

    private HeroDataAsset.ComposUp? upgrade;
    private bool unlocked;
    private int composUpNumber;

    /// <summary>The hero's level is high enough for the upgrade.</summary>
    public bool getavailableStatus() => upgrade != null;

    /// <summary>It has been bought.</summary>
    public bool getUnLockedStatus() => unlocked;

    public string getId() => upgrade?.id ?? "";

    public string getname() => getCompoData()?.composUpName ?? "compoNullName";

    public string getDescrip() => getCompoData()?.composUpDescription ?? "compoNullDes";

    public _Sc_puceData? getCompoData() => upgrade?.ComposUpdata;

    public int getLevelRequired() => upgrade?.Levelrequied ?? 0;

    public int getComposUpNumber() => composUpNumber;

    /// <param name="shown">Null while the hero's level is too low for it.</param>
    /// <param name="bought">Whether it has been paid for.</param>
    /// <param name="number">Its place in the hero's table.</param>
    public void updateComposup(HeroDataAsset.ComposUp? shown, bool bought, int number)
    {
        upgrade = shown;
        unlocked = shown != null && bought;
        composUpNumber = number;
        upadetDisplay(forceUnlock: false);
    }

    public void upadetDisplay(bool forceUnlock)
    {
        bool available = getavailableStatus();
        unlocked |= forceUnlock;
        unknownText.Entity.Active = !available;
        status.Entity.Active = available && !unlocked;
        status.Sprite = lockImage;
        picto.Entity.Active = available;
        picto.Sprite = getCompoData()?.composUpIcon;
        picto.Color = unlocked ? whiteColor : greyColor;
    }
}
