namespace Korvan.Game;

/// <summary>A scripted currency pack, which vanishes at the player's touch or in time. It credits no wallet.</summary>
public sealed class _Sc_CurrencyLoot : Component
{
    public float lifeTime;

    public int currency1ToGive;
    public int currency2ToGive;

    public void SetCurrencies(int first, int second) => (currency1ToGive, currency2ToGive) = (first, second);

    /// <summary>Does nothing: packs lie where they fall.</summary>
    public void goToPlayer() { }

    protected override void OnStart() => Entity.Destroy(lifeTime);

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.IsPlayer())
            Entity.Destroy();
    }
}
