namespace Korvan.Content;

/// <summary>What is seen during a load: a picture of the way ahead, another each time, with the gauge and a tip on its dark foot.</summary>
public sealed class LoadingScreen : Component
{
    private static readonly string[] Tips =
    [
        "tipDash",
        "tipEnergy",
        "tipKorvan",
        "tipClock",
        "tipShield",
        "tipChips",
        "tipSecondary",
        "tipRecycle",
        "tipNanites",
        "tipSurvival",
        "tipSecrets",
        "tipMap",
        "tipScrap",
        "tipAffliction",
    ];

    private static readonly string[] Pictures = ["story/gate", "story/signal", "story/resolve", "story/stair"];

    /// <summary>The picture stands so high that its figures clear the foot.</summary>
    private static readonly Vector2 PictureSize = new(1920, 1080);
    private const float PictureY = 110;
    private const float FootHeight = 124;

    private readonly UiGroup fade;
    private readonly Image picture;
    private int shown;
    private bool wasSeen;

    private LoadingScreen(UiGroup fade, Image picture) => (this.fade, this.picture) = (fade, picture);

    public static void AddTo(Entity scene)
    {
        var root = scene.AddChild("Scene loader").AsScreen(ScreenOrder.Loading);
        var screen = CoversFirst.AddTo(root);
        root.Add(new _Sc_canvasPerformanceManager { canvasList = [root.Require<Canvas>()] });
        var view = screen.Contents.Entity;
        view.AddDimmer(1);
        var picture = view.AddImage(Pictures[0]).Sized(PictureSize.X, PictureSize.Y).At(0, PictureY);
        root.Add(new LoadingScreen(screen.Fade, picture));

        var foot = view.AddChild("Foot").Sized(1500, FootHeight).At(Anchor.Bottom, 0, 14);
        AddEmblem(foot);
        var line = foot.AddRow(28).At(0, 24);
        line.AddText("", TextStyles.Heading).Localised("loadingTitle");
        var gauge = line.AddBar(Palette.Cyan, 760, value: 0);
        gauge.Enabled = gauge.Trail.Enabled = false;
        var tip = foot.AddParagraph("", 1200, 60, TextStyles.Body with { Size = 30 }).Aligned(Anchor.Centre).At(0, -34);
        root.Add(
            new SceneLoader
            {
                m_CanvasGroup = screen.Fade,
                m_LoadingGauge = gauge.Fill,
                m_TextToDisplay = tip.Localised(),
                m_TooltipData = new() { tipsList = [.. Tips.Select(key => new _Sc_loadingData.RandomTip(key))] },
            }
        );
    }

    protected override void OnLateFrame()
    {
        bool isSeen = fade.Alpha > 0;
        if (wasSeen && !isSeen)
            picture.Sprite = Art.Sprite(Pictures[++shown % Pictures.Length]);
        wasSeen = isSeen;
    }

    private static void AddEmblem(Entity foot)
    {
        var place = foot.AddChild("Emblem").Sized(FootHeight).At(Anchor.Left);
        var wheel = place.AddImage("title/wheel", FootHeight).Entity;
        var turning = new Clip(20, loop: true).Eased(Ease.Linear).Angle(wheel, (0, 360), (20, 0));
        wheel.Animated(Controllers.Playing(turning), realTime: true);
        place.AddImage("title/emblem", FootHeight / 2);
    }
}
