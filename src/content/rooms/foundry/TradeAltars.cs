namespace Korvan.Content;

/// <summary>The altar that trades hearts for shields, or the reverse. A room has one, since a pair would heal for nothing.</summary>
public static class TradeAltars
{
    private const float Width = 11;

    public static void Furnish(Room room)
    {
        bool takesShield = Rng.Rules.Range(0, 2) == 1;
        var (given, gained, sign) = takesShield
            ? ("shield", "heart", "signShieldTrade")
            : ("heart", "shield", "signHeartTrade");
        var root = room.AddSetPiece($"Altar of the {given}");
        var look = SetPieces.Look($"trade-{given}").Clip(Trade("bouclier")).Clip(Trade("coeur"));
        var altar = root.AddTerminal(
            new _Sc_Interact_S209
            {
                _209AnimState = root.AddFigure(look, Width, takesShield ? Palette.CobaltLight : Palette.Heart)
                    .DrivenBy(new _Sc_s209LdoAnimState()),
                mode = takesShield,
                healthSound = Sounds.Heal,
                shieldSound = Sounds.ShieldGain,
            },
            Width
        );
        altar.Entity.Add(new SoundSource { Group = MixerGroups.Effects, PlaysWhenEnabled = false });
        root.AddSign(new(0, -9), sign, [given], [gained]);
    }

    private static RigClip Trade(string name) =>
        RigClip
            .Keyed(name, _Sc_s209LdoAnimState.TradeSeconds)
            .Scale("orb-given", (0, 1), (0.15f, 1.3f), (0.5f, 0), (0.85f, 0), (1, 1))
            .Shift("orb-given", (0.15f, 0, 0), (0.5f, 0, -2.5f), (0.85f, 0, 0))
            .Scale("orb-gained", (0.45f, 1), (0.63f, 1.7f), (0.85f, 1));
}
