namespace Korvan.Content;

/// <summary>The wallet, with its counters in the bottom left corner.</summary>
public static class WalletHud
{
    /// <summary>From one counter to the next. The key counter takes the fourth place.</summary>
    public const float Pitch = 150;

    public static Entity AddWallet(this Entity screen)
    {
        var root = screen.AddBox("Wallet");
        var crebuks = root.AddPurse(0, "crebuk");
        var nanites = root.AddPurse(1, "nanite");
        var scrap = root.AddPurse(2, "scrap");
        var animations = new _Sc_moneyAnimManager
        {
            removeSound = Sounds.Payment,
            myAudioSource = root.Add(new SoundSource { Group = MixerGroups.Effects }),
        };
        (
            animations.crebukIconAnimator,
            animations.crebukTextAnimator,
            animations.crebukTextAddAnimator,
            animations.addCrebuksText
        ) = crebuks.Parts;
        (
            animations.naniteIconAnimator,
            animations.naniteTextAnimator,
            animations.nanitesTextAddAnimator,
            animations.addNanitesText
        ) = nanites.Parts;
        (
            animations.ferailleIconAnimator,
            animations.ferailleTextAnimator,
            animations.ferailleTextAddAnimator,
            animations.addFerailleText
        ) = scrap.Parts;
        root.Add(
            new _Sc_moneyManager
            {
                crebuksText = crebuks.Number,
                nanitesText = nanites.Number,
                ferailleText = scrap.Number,
                _sc_moneyAnimManager = root.Add(animations),
                buySound = Sounds.Buy,
                recycleSound = Sounds.Recycle,
            }
        );
        return root;
    }

    private static (Label Number, (Animator, Animator, Animator, Label) Parts) AddPurse(
        this Entity wallet,
        int place,
        string coin
    )
    {
        var tag = wallet.AddImage("ui/hud-tag").Sized(Pitch, 50).At(Anchor.BottomLeft, 28 + place * Pitch, 12).Entity;
        var icon = tag.AddImage($"icons/{coin}", 48).At(Anchor.Left, -8).Pivoted(Anchor.Centre).Entity;
        var number = tag.AddText("0", TextStyles.Hud, 84).Aligned(Anchor.Left).At(Anchor.Left, 46);
        var change = tag.AddText("", TextStyles.Hud, 110).Aligned(Anchor.Left).At(Anchor.Left, 30);

        var rise = new Clip()
            .Float(alpha => change.Alpha = alpha, (0, 1), (0.5f, 1), (0.75f, 0))
            .Eased(Ease.Out)
            .Vector(offset => change.Entity.UiRect.Offset = offset, (0, 30, 36), (0.75f, 30, 64));
        var changes = Controllers
            .Pulses("hidden", "play", "play2")
            .With("hidden", change.Opacity((0, 0)))
            .With("play", rise)
            .With("play2", rise);
        return (number, (icon.Bouncing(1.4f), number.Entity.Bouncing(1.2f), change.Entity.Animated(changes), change));
    }

    private static Animator Bouncing(this Entity widget, float swell) =>
        widget.Animated(
            Controllers
                .Pulses("idle", "pickUp")
                .With("pickUp", new Clip().Scale(widget, (0, 1), (0.06f, swell), (0.25f, 1)))
        );
}
