namespace Korvan.Content;

/// <summary>The sums of money that float up from the world.</summary>
public static class MoneyTexts
{
    private const float Seconds = 1;

    private static readonly Vector2[] Lanes = [new(0, 0), new(5.5f, -1), new(-5.5f, -1), new(3, 2.6f), new(-3, 2.6f)];

    public static _Sc_moneyDisplay Display() => new() { removeColor = Palette.Heart, addColor = Palette.Text };

    /// <summary>The balance, over a Korvan that runs on crebuks.</summary>
    public static void AddBurnCounter(this Entity burnEffect)
    {
        var counter = burnEffect.AddChild("Crebuks left", new(0, 11));
        counter.AddChild("Text").Add(new Label { Style = TextStyles.World with { Size = 2, Color = Palette.Crebuk } });
        counter.Add<_Sc_crebukLoseText>();
    }

    /// <summary>Each currency starts at its own <paramref name="height"/>, so that two parts of one sum do not overlap.</summary>
    public static Template Of(string coin, float height) =>
        new(
            $"Floating {coin}",
            root =>
            {
                var lane = root.AddChild("Lane");
                var row = lane.AddChild("Canvas").AsWorldCanvas(0.06f, order: 5);
                row.Require<Canvas>().SortingLayer = SortingLayer.Readouts;
                var group = row.Add(new UiGroup());
                var number = row.AddCounter($"icons/{coin}", "", 36).Value;
                var rise = new Clip()
                    .Float(alpha => group.Alpha = alpha, (0, 1), (0.7f, 1), (Seconds, 0))
                    .Eased(Ease.Out)
                    .Position(row, (0, 0, height), (Seconds, 0, height + 3))
                    .Event(0, () => lane.LocalPosition = FreeLane(root));
                root.Animated(Controllers.Playing(rise));
                root.Add(new _Sc_moneyTextLifetime { number = number, lifetime = 6 });
            }
        );

    /// <summary>Sums that are gathered together stand side by side.</summary>
    private static Vector2 FreeLane(Entity sum)
    {
        int earlier = Scene
            .All<_Sc_moneyTextLifetime>()
            .TakeWhile(other => other.Entity != sum)
            .Count(other => other.Entity.Name == sum.Name && other.Entity.GetInChildren<UiGroup>()!.Alpha > 0);
        return Lanes[earlier % Lanes.Length];
    }
}
