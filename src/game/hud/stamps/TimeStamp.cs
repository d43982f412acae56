namespace Korvan.Game;

/// <summary>One line of the dashboard: the time of a biome or of its boss, 0 until it is stamped.</summary>
public sealed record TimeStamp(Label Name, Label Text, Entity Halo)
{
    public float Time { get; private set; }

    public void Write(float time, Color color)
    {
        Time = time;
        Text.Text = ClockText.Of(time);
        Name.Color = Text.Color = color;
    }
}
