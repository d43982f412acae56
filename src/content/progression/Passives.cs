namespace Korvan.Content;

/// <summary>Every passive. Its code names its icon ("icons/passives/code") and its texts.</summary>
public static class Passives
{
    /// <summary>The name and the colour of each branch, by number.</summary>
    public static readonly IReadOnlyList<(IconFrame Frame, Color Color)> Branches =
    [
        (IconFrame.Survival, Palette.Survival),
        (IconFrame.Attack, Palette.Attack),
        (IconFrame.Energy, Palette.Energy),
    ];

    public static readonly IReadOnlyList<_Sc_passiveAsset> All =
    [
        .. Passive.SurvivalCodes.Select(code => Describe(Passive.SurvivalBranch, code)),
        .. Passive.AttackCodes.Select(code => Describe(Passive.AttackBranch, code)),
        .. Passive.EnergyCodes.Select(code => Describe(Passive.EnergyBranch, code)),
    ];

    /// <summary>Stands on a card when a branch has run out.</summary>
    public static readonly _Sc_passiveAsset None = new()
    {
        passiveName = "passiveNone",
        passiveDescription = "passiveNoneText",
        passiveSprite = Art.Sprite("icons/padlock"),
    };

    /// <summary>What a branch offers. S002 is left out, since nothing in play heeds it.</summary>
    public static List<_Sc_passiveAsset> Of(int branch) =>
        [.. All.Where(passive => passive.branch == branch && passive.passiveRef != Passive.S002)];

    private static _Sc_passiveAsset Describe(int branch, string code) =>
        new()
        {
            branch = branch,
            passiveRef = code,
            passiveName = $"passive{code}",
            passiveDescription = $"passive{code}Text",
            passiveSprite = Art.Sprite($"icons/passives/{code.ToLowerInvariant()}"),
        };
}
