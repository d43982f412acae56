namespace Korvan.Content;

/// <summary>The sums of money that are won and spent.</summary>
public static class MoneyTexts
{
    public static _Sc_moneyDisplay Display() => new() { removeColor = Palette.Heart, addColor = Palette.Text };

    /// <summary>The balance, over a Korvan that runs on crebuks.</summary>
    public static void AddBurnCounter(this Entity burnEffect)
    {
        var counter = burnEffect.AddChild("Crebuks left", new(0, 11));
        counter.AddChild("Text").Add(new Label { Style = TextStyles.World with { Size = 2, Color = Palette.Crebuk } });
        counter.Add<_Sc_crebukLoseText>();
    }

    public static Template Of(string coin) =>
        new(
            $"Sum of {coin}",
            root =>
            {
                var number = FloatingTexts.AddTally(root, $"icons/{coin}", Palette.Text);
                root.Add(new _Sc_moneyTextLifetime { number = number, lifetime = FloatingTexts.GainLife });
            }
        );
}
