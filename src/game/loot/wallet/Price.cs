namespace Korvan.Game;

/// <summary>What something costs, before any discount.</summary>
public readonly record struct Price(int Crebuks, int Nanites)
{
    /// <summary>The share of a price that is left to pay with the discount passive.</summary>
    public const float Discount = 0.75f;

    /// <summary>What the player pays: the price times <paramref name="discount"/> once that passive is learnt.</summary>
    public Price Payable(float discount = Discount) =>
        Passive.Has(Passive.S013) ? new Price((int)(Crebuks * discount), (int)(Nanites * discount)) : this;
}
