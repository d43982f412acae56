using System.Globalization;

namespace Korvan.Content;

/// <summary>
/// Keeps a text of what the hero gains or loses in a column beside their figure, where those of one kind add up. In a fight
/// it goes behind their back, or out where that is not free, since the HUD tells the same.
/// </summary>
public sealed class HeroTally(Label label, Canvas canvas) : InSight(Manners.Gain.Kind)
{
    private const float Gap = 0.4f;
    private const float RowHeight = 2.5f;
    private const int Rows = 4;

    /// <summary>The cosine of the aim from which the gun is clearly on one side.</summary>
    private const float AimsAside = 0.25f;

    /// <summary>What is left when a gain and a loss of energy cancel out.</summary>
    private const string Nothing = "+0%";

    private static readonly List<HeroTally> Others = [];

    private readonly Label label = label;
    private readonly Canvas canvas = canvas;
    private bool isPlaced;
    private int row;
    private bool isOnLeft;

    /// <summary>The width of the icon before the text.</summary>
    public required float Lead { get; init; }

    /// <summary>The room that it takes, if it is shown.</summary>
    public override Rect? Picture => canvas.Enabled ? RoomOn(isOnLeft) : null;

    private Entity Root => Entity.Parent!;

    protected override void OnEnabled() => (isPlaced, canvas.Enabled) = (false, false);

    // Its text is set only after it has been enabled.
    protected override void OnLateFrame()
    {
        if ((isPlaced && !canvas.Enabled) || !Sc_Cerveau.Exists)
            return;
        if (!isPlaced)
            Join();
        isPlaced = true;

        float aim = Sc_Cerveau.instance.Gun.Right.X;
        if (Combat.IsOn ? MathF.Abs(aim) > AimsAside && isOnLeft == aim < 0 : IsBlocked(RoomOn(isOnLeft)))
            isOnLeft = !isOnLeft;
        var room = RoomOn(isOnLeft);
        canvas.Enabled = !IsBlocked(room) && label.Text != Nothing;
        Entity.Position = new(room.Min.X + Lead, room.Centre.Y);
    }

    private static float HiddenBy(Rect room) => Sight.In(room, Manners.Gain.Shuns).Area;

    private static bool IsBlocked(Rect room) => Sight.In(room, Manners.Gain.Betters).IsAny;

    /// <summary>Takes the place and the sum of an earlier text of its kind, or else the first row that is free.</summary>
    private void Join()
    {
        int taken = 0;
        int? shared = null;
        row = 0;
        isOnLeft = HiddenBy(RoomOn(left: true)) < HiddenBy(RoomOn(left: false));
        foreach (var other in Scene.All(Others))
        {
            if (other == this || !other.isPlaced || !other.canvas.Enabled)
                continue;
            isOnLeft = other.isOnLeft;
            if (other.Root.Name == Root.Name && TryAdd(other.label.Text))
            {
                shared = other.row;
                other.canvas.Enabled = false;
            }
            else
                taken |= 1 << other.row;
        }
        Others.Clear();
        row = shared ?? Math.Min(BitOperations.TrailingZeroCount(~taken), Rows - 1);
    }

    /// <summary>Adds an earlier figure to its own. A price and a gain of money stay apart, since the player checks both.</summary>
    private bool TryAdd(string earlier)
    {
        string text = label.Text;
        string unit = text.EndsWith('%') ? "%" : "";
        if ((unit == "" && earlier[0] != text[0]) || !Read(text, out int own) || !Read(earlier, out int sum))
            return false;
        int total = own + sum;
        label.Text = $"{(total < 0 ? '-' : '+')}{Math.Abs(total)}{unit}";
        return true;
    }

    private static bool Read(string text, out int figure) =>
        int.TryParse(text.AsSpan().TrimEnd('%'), CultureInfo.InvariantCulture, out figure);

    private Rect RoomOn(bool left)
    {
        var hero = Sight.Hero;
        float width = Lead + label.TextSize.X * Root.Scale.Y;
        float x = left ? hero.Min.X - Gap - width : hero.Max.X + Gap;
        return new(x, hero.Max.Y - (row + 1) * RowHeight, width, RowHeight);
    }
}
