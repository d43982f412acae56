namespace Korvan.Content;

/// <summary>Characters who talk in bubbles, the pilot among them.</summary>
public static class Speakers
{
    private const float BubbleWidth = 620;
    private const float BubbleHeight = 170;
    private const float VoiceHeight = 8;
    private const float KorvanVoiceHeight = 10.6f;

    /// <summary>Someone who stands in a room and talks when asked.</summary>
    public static Template Character(string rig, string nameKey, dialogueData lines) =>
        new(
            "Speaker",
            root =>
            {
                var figure = root.AddChild("Look").Shadow(9).AddRig(rig);
                figure.Entity.Add(new _Sc_SkeletonCulling { desactivateSkeleton = true });
                InSight.MarkLandmark(figure);
                AddBubbles(root.Ensure(BubbleLayout.Canvas, "Bubbles"), height: 11);
                root.AddObstacle(2.8f);
                root.AsZone(radius: 4.2f, tag: Tags.Pnj);
                root.Add(
                    new _Sc_pnj
                    {
                        myPnjData = new() { pnjName = nameKey, bubblePnj = true },
                        myDialogueData = lines,
                    }
                );
                root.Add<_Sc_dialogueOnPnj>();
            }
        );

    /// <summary>Gives the pilot the bubbles in which the tutorial's objectives are announced.</summary>
    public static void AddPilotVoice(this Entity pilot)
    {
        var bubbles = pilot.Ensure(PilotLayout.DialogueCanvas, "Bubbles");
        AddBubbles(bubbles, VoiceHeight);
        bubbles.Add(new RaisedInKorvan(VoiceHeight, KorvanVoiceHeight));
        pilot.Add(new _Sc_pnj { myPnjData = new() { bubblePnj = true } });
        pilot.Add(new _Sc_dialogueOnPnj { onBoardingDialogue = true });
    }

    /// <summary>The button that leads to the next line. Touch has none, and is shown an arrow.</summary>
    public static Entity AddReadOnCue(this Entity parent, float side)
    {
        var cue = parent.AddChild("Read on").Sized(side);
        var arrow = cue.AddImage("ui/round-button", side * 1.2f).Entity;
        arrow.AddImage("ui/arrow", side * 0.7f);
        cue.AddGlyph(ActionType.Interact, side);
        cue.Add(new ActiveWhile(arrow, () => DisplayInput.instance.IsTouch));
        return cue;
    }

    private static void AddBubbles(Entity canvas, float height)
    {
        canvas.LocalPosition = new(0, height);
        canvas.AsWorldCanvas(scale: 0.045f, order: 10);
        canvas
            .AddChild("Name")
            .At(0, 30)
            .AddPlate(260, 60)
            .GivingWay(Manners.Label)
            .AddText("", TextStyles.Heading, 230)
            .Localised();

        var bubble = canvas.AddChild("Dialogue").Sized(BubbleWidth, BubbleHeight).At(0, BubbleHeight / 2 + 24);
        InSight.MarkCard(bubble);
        var line = bubble
            .AddPanel(BubbleWidth, BubbleHeight)
            .AddParagraph("", BubbleWidth - 70, BubbleHeight - 44)
            .Aligned(Anchor.Centre);
        line.Entity.Add(new Typewriter { LettersPerSecond = 55 });
        line.Localised();
        bubble.AddImage("run/bubble-tail", 40).At(Anchor.Bottom, 0, -32);
        var next = bubble.AddChild("Next").Sized(44, 44).At(Anchor.BottomRight, 10, -10);
        var glyph = next.AddReadOnCue(44);
        next.Animated(
            Controllers.Playing(new Clip(loop: true).Eased(Ease.InOut).Scale(glyph, (0, 1), (0.45f, 1.15f), (0.9f, 1)))
        );
    }
}
