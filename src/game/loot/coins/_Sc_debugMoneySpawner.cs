namespace Korvan.Game;

/// <summary>Drops waves of coins. Drops of one currency that overlap in time share their count of waves.</summary>
public sealed class _Sc_debugMoneySpawner : Singleton<_Sc_debugMoneySpawner>
{
    private const int HighestCrebukRoll = 70;
    private const int HighestFerailleRoll = 90;
    private static readonly Wait spawnMoneyWFS = Wait.Seconds(0.25f);

    // Coins in a wave; each top is excluded.
    public int moneyAmountMin = 1;
    public int moneyAmountMax = 2;
    public int pinataMin;
    public int pinataMax = 1;
    public int lutinMin;
    public int lutinMax = 1;

    public _Sc_audioEvent? spawnSound;
    public _Sc_audioEvent? spawnSoundNanite;
    public _Sc_audioEvent? spawnSoundFeraille;

    /// <summary>The waves left, by currency.</summary>
    private readonly int[] moneyNumber = new int[3];

    /// <summary>What a wave comes from, which decides how many coins it has.</summary>
    private enum Source
    {
        Regular,
        Pinata,
        NaturalPinata,
    }

    /// <summary>Drops <paramref name="number"/> waves of the <see cref="Currency"/> <paramref name="type"/>.</summary>
    public void instantiateMoney(Vector2 position, int type, int number, bool ispinata = false)
    {
        if (type is >= Currency.Crebuks and <= Currency.Feraille)
            Drop(position, type, number, ispinata && type == Currency.Crebuks ? Source.Pinata : Source.Regular);
    }

    /// <summary>What one hit shakes out of an enemy that is a pinata by nature.</summary>
    public void instantiateLutinMoney(Vector2 position)
    {
        Drop(position, Currency.Crebuks, 1, Source.NaturalPinata);
        int roll = Roll.From0To99.Draw();
        if (roll == 0)
            return;
        int extra = roll switch
        {
            <= HighestCrebukRoll => Currency.Crebuks,
            <= HighestFerailleRoll => Currency.Feraille,
            _ => Currency.Nanites,
        };
        Drop(position, extra, 1, Source.NaturalPinata);
    }

    private void Drop(Vector2 position, int currency, int waves, Source source)
    {
        moneyNumber[currency] = waves;
        Run(spawnMoney(position, currency, source));
    }

    private IEnumerator<Wait> spawnMoney(Vector2 position, int currency, Source source)
    {
        SpawnWave(position, currency, source);
        while (moneyNumber[currency] > 0)
        {
            yield return spawnMoneyWFS;
            SpawnWave(position, currency, Source.Regular);
        }
    }

    private void SpawnWave(Vector2 position, int currency, Source source)
    {
        moneyNumber[currency]--;
        var (coin, effect, sound) = currency switch
        {
            Currency.Nanites => (EffectTags.NanitePickUp, EffectTags.NaniteSpawnFx, spawnSoundNanite),
            Currency.Feraille => (EffectTags.FeraillePickUp, EffectTags.FerailleSpawnFx, spawnSoundFeraille),
            _ => (EffectTags.CrebukPickUp, EffectTags.CrebukSpawnFx, spawnSound),
        };
        int moneyAmount = source switch
        {
            Source.NaturalPinata => Rng.Rules.Range(lutinMin, lutinMax),
            Source.Pinata => Rng.Rules.Range(pinataMin, pinataMax),
            _ => Rng.Rules.Range(moneyAmountMin, moneyAmountMax),
        };
        for (int i = 0; i < moneyAmount; i++)
            Effects.Place<_Sc_moneyMovement>(coin, position)?.ManualStart(source == Source.Pinata);
        sound.PlayAt(Sc_Cerveau.Exists ? Sc_Cerveau.instance.Position : position);
        Effects.Play(effect, position);
    }
}
