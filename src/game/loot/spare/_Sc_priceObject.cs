namespace Korvan.Game;

/// <summary>A price tag that never changes.</summary>
public sealed class _Sc_priceObject : Component
{
    public int price;
    public Label priceTag = null!;

    protected override void OnStart() => priceTag.Text = $"{price}";
}
