namespace Korvan.Game;

/// <summary>Shows sums of money as numbers that rise from where they were won or spent.</summary>
public sealed class _Sc_moneyDisplay : Component
{
    public Color removeColor = new(1, 0, 0);
    public Color addColor = Color.White;

    public Entity? lastText;
    public int lastValue;

    private int lastValueNanite;

    /// <summary>With <paramref name="recycle"/> the value is final, and its text stays where it is put.</summary>
    public void instantiateTextMoney(int type, int value, Entity pickUpPos, bool add, bool recycle)
    {
        if (!recycle)
            value = new Price(value, 0).Payable().Crebuks;
        switch (type)
        {
            case Currency.Crebuks:
                createNewCrebukText(value, pickUpPos, add, recycle);
                break;
            case Currency.Nanites:
                createNewNaniteText(value, pickUpPos, add, recycle);
                break;
            case Currency.Feraille:
                createNewFerailleText(value, pickUpPos, add, recycle);
                break;
        }
    }

    /// <summary>Shows both parts of a sum at this object, leaving out a part that is nothing.</summary>
    public void Show(Price sum, bool add)
    {
        if (sum.Crebuks > 0)
            instantiateTextMoney(Currency.Crebuks, sum.Crebuks, Entity, add, recycle: true);
        if (sum.Nanites > 0)
            instantiateTextMoney(Currency.Nanites, sum.Nanites, Entity, add, recycle: true);
    }

    public void createNewCrebukText(int value, Entity pickUpPos, bool add, bool recycle)
    {
        lastValue = value;
        lastText = recycle
            ? Float(PoolTags.TextCrebukPooler, value, pickUpPos, add)
            : Float(PoolTags.TextCrebukPooler, value, Entity, add, Sc_Cerveau.instance.Entity);
    }

    public void createNewNaniteText(int value, Entity pickUpPos, bool add, bool recycle)
    {
        lastValueNanite = value == 0 ? 1 : value;
        Float(PoolTags.TextNanitePooler, lastValueNanite, pickUpPos, add);
    }

    public void createNewFerailleText(int value, Entity pickUpPos, bool add, bool recycle) =>
        Float(PoolTags.TextFeraillePooler, value == 0 ? 1 : value, pickUpPos, add);

    public void setTextColor(Label text, bool value) => text.Color = value ? removeColor : addColor;

    private Entity? Float(string pool, int value, Entity at, bool add, Entity? parent = null)
    {
        if (Pools.Place<_Sc_moneyTextLifetime>(pool, at.Position, parent: parent) is not { } text)
            return null;
        text.ManualStart();
        setTextColor(text.number, !add);
        text.number.Text = $"{(add ? '+' : '-')}{value}";
        return text.Entity;
    }
}
