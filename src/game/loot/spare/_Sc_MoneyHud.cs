namespace Korvan.Game;

/// <summary>The older purse widget, with two currencies.</summary>
public sealed class _Sc_MoneyHud : Component
{
    public Label currentCurrency1 = null!;
    public Label currentCurrency2 = null!;
    public Template textToInstantiate = null!;
    public Entity textSpawnPoint = null!;

    public void UpdatePurse(int currency1, int currency2, int added1, int added2)
    {
        currentCurrency1.Text = $"{currency1}";
        currentCurrency2.Text = $"{currency2}";
        var gain = textToInstantiate.Spawn(textSpawnPoint.Position, textSpawnPoint.Angle, Entity);
        if (currency1 != currency2)
            gain[0].Require<Label>().Text = $"+{(currency2 < currency1 ? added1 : added2)}";
    }
}
