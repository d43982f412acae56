using System.Collections.Concurrent;

namespace Korvan.Engine;

/// <summary>The latest lines of the log over the upper part of the screen, toggled by a key and scrolled by the wheel.</summary>
public sealed class LogConsole : Component
{
    private const int LinesKept = 300;
    private const int LinesShown = 24;
    private const float Margin = 16;

    // Worker threads log too.
    private readonly ConcurrentQueue<string> lines = [];
    private Entity sheet = null!;
    private Label label = null!;
    private volatile bool isStale;
    private int linesBack;

    public Key Key { get; init; } = Key.Backquote;

    public bool IsOpen { get; set; }

    protected override void OnCreated()
    {
        Log.Written += Keep;
        sheet = DebugOverlay.AddCanvas(Entity).AddChild("Console");
        sheet.Active = false;
        sheet.Add(new UiRect { AnchorMin = Anchor.Left, AnchorMax = Anchor.TopRight });
        sheet.Add(new Image { Color = Color.Black.WithAlpha(0.85f) });
        sheet.Add(new Mask());
        var text = sheet.AddChild("Lines");
        text.Add(
            new UiRect
            {
                AnchorMin = Vector2.Zero,
                AnchorMax = Vector2.One,
                ExtraSize = new Vector2(-2 * Margin),
            }
        );
        label = text.Add(
            new Label
            {
                Style = DebugOverlay.Style,
                Alignment = Anchor.BottomLeft,
                Wraps = true,
            }
        );
    }

    protected override void OnDestroyed() => Log.Written -= Keep;

    protected override void OnFrame()
    {
        sheet.Active = IsOpen ^= Input.Pressed(Key);
        if (!IsOpen || (!isStale && Input.MouseWheel == 0))
            return;

        isStale = false;
        linesBack = Math.Clamp(linesBack + Math.Sign(Input.MouseWheel), 0, Math.Max(0, lines.Count - 1));
        label.Text = string.Join('\n', lines.SkipLast(linesBack).TakeLast(LinesShown));
    }

    private void Keep(LogLevel level, string message)
    {
        lines.Enqueue(
            level == LogLevel.Info
                ? message
                : $"<color={(level == LogLevel.Error ? "red" : "yellow")}>{message}</color>"
        );
        if (lines.Count > LinesKept)
            lines.TryDequeue(out _);
        isStale = true;
    }
}
