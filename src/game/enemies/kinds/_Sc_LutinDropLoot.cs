namespace Korvan.Game;

/// <summary>The gate that a slain loot goblin leaves: it pays out coins, consumables and rare items in a burst.</summary>
public sealed class _Sc_LutinDropLoot : Component
{
    private const float ScatterRadius = 3;

    private static readonly string[] Consumables =
    [
        EffectTags.KeyPickUp,
        EffectTags.HealthPickUp,
        EffectTags.EnergyPickUp,
    ];
    private static readonly string[] RareItems =
    [
        EffectTags.CTPickUp,
        EffectTags.PucePickUp,
        EffectTags.WeaponPickUpObject,
    ];

    public int minPickUp = 1;
    public int maxPickUp = 2;
    public int minObject = 1;
    public int maxObject = 2;
    public float delayFeraille = 0.15f;
    public float delayNanite = 0.15f;
    public float delayPickUp = 0.15f;
    public float delayObject = 0.15f;

    /// <summary>Waves of each currency.</summary>
    public int lootNumber = 3;

    public void manualStart() => Run(PayOut());

    private IEnumerator<Wait> PayOut()
    {
        yield return Wait.Seconds(0.05f);
        Pay(Currency.Crebuks);
        yield return Wait.Seconds(delayFeraille);
        Pay(Currency.Feraille);
        Burst();
        yield return Wait.Seconds(delayNanite);
        Pay(Currency.Nanites);
        yield return Wait.Seconds(delayPickUp);
        Burst();
        for (int left = Rng.Rules.Range(minPickUp, maxPickUp + 1); left > 0; left--)
            Drop(Rng.Rules.Pick(Consumables), Rarity.Common);
        yield return Wait.Seconds(delayObject);
        Shake();
        for (int left = Rng.Rules.Range(minObject, maxObject + 1); left > 0; left--)
            Drop(Rng.Rules.Pick(RareItems), Rng.Rules.Range(Rarity.Epic, Rarity.Legendary + 1));
    }

    private void Pay(int currency)
    {
        Burst();
        _Sc_debugMoneySpawner.instance.instantiateMoney(Position, currency, lootNumber, ispinata: false);
    }

    private void Drop(string pool, int rarity)
    {
        var offset = pool switch
        {
            EffectTags.HealthPickUp => Vector2.Zero,
            EffectTags.PucePickUp or EffectTags.WeaponPickUpObject => _Sc_deathType.RewardOffset,
            _ => Rng.Rules.InDisc() * ScatterRadius,
        };
        Loot.Drop(pool, Position + offset, rarity);
    }

    private void Burst()
    {
        Shake();
        Effects.Play(EffectTags.LutinLootGateWave, Position);
    }

    private static void Shake() => _Sc_screenShakeTween.instance.Shake(0.15f, 0.3f, vibrato: 10, shakeTrueCam: true);
}
