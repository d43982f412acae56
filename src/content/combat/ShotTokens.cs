namespace Korvan.Content;

/// <summary>Shows the chips that show nothing else: by a glint behind a shot, and by an emblem on what they have marked.</summary>
public static class ShotTokens
{
    private const int Most = 3;

    // The rarest first, since only the first few are shown.
    private static readonly (Color Glint, Func<ShotStats, bool> IsCarried)[] All =
    [
        (FxColor.Friendly, shot => shot.railBonus),
        (FxColor.Frost, shot => shot.cageBonus),
        (FxColor.Cobalt, shot => shot.runeChanceBonus > 0),
        (FxColor.Fire, shot => shot.voraceChancesReceived > 0),
        (FxColor.Friendly, shot => shot.komboSliceBonus),
        (FxColor.Heal, shot => shot.immortalReceived),
        (FxColor.Cobalt, shot => shot.reversechancesSent > 0),
        (FxColor.Shock, shot => shot.lightningBonus),
        (FxColor.Frost, shot => shot.boomerangBonus),
        (FxColor.Friendly, shot => shot.shurikenBonus > 0),
        (FxColor.Shock, shot => shot.sparkingBonus),
        (FxColor.Fire, shot => shot.trapReceived),
        (FxColor.Cobalt, shot => shot.steal),
        (FxColor.Fire, shot => shot.molotovSent),
        (FxColor.Fire, shot => shot.brand),
        (FxColor.Friendly, shot => shot.charmChanceReceived > 0),
        (FxColor.Poison, shot => shot.radioChanceReceived > 0),
        (FxColor.Frost, shot => shot.enmBounceReceived),
        (FxColor.Gold, shot => shot.pinataSent),
        (FxColor.Heal, shot => shot.harvestChancesReceived > 0),
        (FxColor.Gold, shot => shot.canStun),
        (FxColor.Bone, shot => shot.spikeBonus),
        (FxColor.Frost, shot => shot.lastEffortSent),
    ];

    /// <summary>Shows a chip's token on something that the chip has marked.</summary>
    public static void AddToken(this Entity holder, string name, Vector2 place) =>
        holder.AddChild("Token", place).AddSign($"shots/tokens/{name}");

    /// <summary>Shows a picture over an enemy, but never on the hero.</summary>
    public static Entity AddSign(this Entity holder, string picture)
    {
        var sign = holder.Add(new SpriteRenderer { Sprite = Art.Sprite(picture), SortingLayer = SortingLayer.FX });
        holder.Add(new GivesWay(Manners.Sign, () => sign.Bounds, alpha => sign.Enabled = alpha == 1));
        return holder;
    }

    /// <summary>Fills the list with the colours of the glints of a shot with these stats.</summary>
    public static void Find(in ShotStats shot, List<Color> glints)
    {
        glints.Clear();
        foreach (var (glint, isCarried) in All)
            if (glints.Count < Most && isCarried(shot))
                glints.Add(glint);
    }
}
