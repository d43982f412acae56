namespace Korvan.Content;

/// <summary>The small emblems that ride behind a shot, for the chips that show nothing else until it hits or ends.</summary>
public static class ShotTokens
{
    private const int Most = 3;

    // The rarest first, since only the first few are shown.
    private static readonly (Sprite Picture, Func<ShotStats, bool> IsCarried)[] All =
    [
        Token("rail", shot => shot.railBonus),
        Token("cage", shot => shot.cageBonus),
        Token("rune", shot => shot.runeChanceBonus > 0),
        Token("hunter", shot => shot.voraceChancesReceived > 0),
        Token("slice", shot => shot.komboSliceBonus),
        Token("immortal", shot => shot.immortalReceived),
        Token("reverse", shot => shot.reversechancesSent > 0),
        Token("lightning", shot => shot.lightningBonus),
        Token("boomerang", shot => shot.boomerangBonus),
        Token("shuriken", shot => shot.shurikenBonus > 0),
        Token("spark", shot => shot.sparkingBonus),
        Token("trap", shot => shot.trapReceived),
        Token("steal", shot => shot.steal),
        Token("molotov", shot => shot.molotovSent),
        Token("brand", shot => shot.brand),
        Token("charm", shot => shot.charmChanceReceived > 0),
        Token("radioactive", shot => shot.radioChanceReceived > 0),
        Token("pinball", shot => shot.enmBounceReceived),
        Token("pinata", shot => shot.pinataSent),
        Token("harvest", shot => shot.harvestChancesReceived > 0),
        Token("stun", shot => shot.canStun),
        Token("spike", shot => shot.spikeBonus),
        Token("linger", shot => shot.lastEffortSent),
    ];

    /// <summary>Shows a chip's token on something that the chip has marked.</summary>
    public static void AddToken(this Entity holder, string name, Vector2 place) =>
        holder
            .AddChild("Token", place)
            .Add(new SpriteRenderer { Sprite = Picture(name), SortingLayer = SortingLayer.FX });

    /// <summary>Fills the list with the tokens of a shot with these stats.</summary>
    public static void Find(in ShotStats shot, List<Sprite> tokens)
    {
        tokens.Clear();
        foreach (var (picture, isCarried) in All)
            if (tokens.Count < Most && isCarried(shot))
                tokens.Add(picture);
    }

    private static Sprite Picture(string name) => Art.Sprite($"shots/tokens/{name}");

    private static (Sprite, Func<ShotStats, bool>) Token(string name, Func<ShotStats, bool> isCarried) =>
        (Picture(name), isCarried);
}
