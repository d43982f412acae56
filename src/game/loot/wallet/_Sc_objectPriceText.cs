namespace Korvan.Game;

/// <summary>A price label, coloured by whether the player may and can pay it.</summary>
public sealed class _Sc_objectPriceText : Component
{
    public bool isNanite;

    /// <summary>A vending machine sells to a wanted player too.</summary>
    public bool isOnMachine;
    public Color cantBuyColor = new(1, 0, 0);
    public float S013Bonus = Price.Discount;
    public Color bonusColor = new(0, 1, 0);
    public Color wantedColor = new(0.5f, 0.5f, 0.5f);

    public int baseValue;
    public Color currentColor;

    private int value;
    private bool S013Unlocked;
    private bool isWantedUnlocked;

    public Label priceText => Require<Label>();

    private int Payable => S013Unlocked ? (int)(baseValue * S013Bonus) : baseValue;

    public void addToList() => _Sc_moneyManager.instance.addObjToList(this);

    public void removeFromList()
    {
        if (_Sc_moneyManager.Exists)
            _Sc_moneyManager.instance.removeObjFromList(this);
    }

    public void setTextValue(int priceValue)
    {
        baseValue = priceValue;
        S013Unlocked = Passive.Has(Passive.S013);
        isWantedUnlocked = Passive.Has(Passive.S011);
        WritePrice();
        Entity.Active = value > 0;
        if (value > 0)
            setTextColor();
    }

    public void setTextColor()
    {
        var wallet = _Sc_moneyManager.instance;
        if (isWantedUnlocked && !isOnMachine)
            setTextGrey();
        else if ((isNanite ? wallet.nanitesCount : wallet.crebuksCount) < Payable)
            setTextRed();
        else if (S013Unlocked)
            setTextGreen();
        else
            setTextWhite();
    }

    public void setTextGrey() => Paint(wantedColor);

    public void setTextRed() => Paint(cantBuyColor);

    public void setTextGreen() => Paint(bonusColor);

    public void setTextWhite() => Paint(Color.White);

    public void changeValuePassiveS013()
    {
        S013Unlocked = true;
        WritePrice();
        setTextColor();
    }

    public void resetValuePassiveS013()
    {
        setTextValue(baseValue);
        setTextColor();
    }

    /// <summary>Forgets the passives of the run that has ended.</summary>
    public void removeS013() => S013Unlocked = isWantedUnlocked = false;

    public void changeColorS011()
    {
        isWantedUnlocked = true;
        setTextColor();
    }

    private void WritePrice()
    {
        value = Payable;
        priceText.Text = $"{value}";
    }

    private void Paint(Color color) => priceText.Color = currentColor = color;
}
