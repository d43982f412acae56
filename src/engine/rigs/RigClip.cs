namespace Korvan.Engine;

/// <summary>A named animation: a move stretched to a duration, with any hand-keyed parts on top. Key times run 0..1.</summary>
public sealed class RigClip(string name, Move move, float duration)
{
    /// <summary>The part name that stands for the figure as a whole, about its anchor.</summary>
    public const string Whole = "";

    private readonly List<(string Part, Channel Channel, Keys<Vector2> Keys)> tracks = [];

    /// <summary>What a key changes of a part.</summary>
    private enum Channel
    {
        Offset,
        Angle,
        Scale,
        Alpha,
    }

    public string Name => name;
    public Move Move => move;
    public float Duration => duration;

    /// <summary>Whether it loops when the caller does not say.</summary>
    public bool Loop { get; init; } = Moves.Loops(move);

    /// <summary>The view it turns the rig to; by default the one its name holds, as in "walk back".</summary>
    public RigView? View { get; init; } = RigWords.ViewOf(name);

    /// <summary>Scales the move: 0.5 is half as wide a motion.</summary>
    public float Strength { get; init; } = 1;

    public Ease Ease { get; init; } = Ease.InOut;

    /// <summary>A clip that plays once, and moves only by the keys that it is then given.</summary>
    public static RigClip Keyed(string name, float duration) => new(name, Move.Still, duration) { Loop = false };

    public RigClip Turn(string part, params (float At, float Degrees)[] keys) => Key(part, Channel.Angle, keys);

    public RigClip Shift(string part, params (float At, float X, float Y)[] keys) => Key(part, Channel.Offset, keys);

    public RigClip Scale(string part, params (float At, float X, float Y)[] keys) => Key(part, Channel.Scale, keys);

    public RigClip Scale(string part, params (float At, float Factor)[] keys) => Key(part, Channel.Scale, keys);

    public RigClip Fade(string part, params (float At, float Alpha)[] keys) => Key(part, Channel.Alpha, keys);

    internal void AddKeys(string part, float t, float weight, ref PartPose pose)
    {
        foreach (var track in tracks)
        {
            if (track.Part != part)
                continue;
            var value = track.Keys.At(t);
            switch (track.Channel)
            {
                case Channel.Offset:
                    pose.Offset += value * weight;
                    break;
                case Channel.Angle:
                    pose.Angle += value.X * weight;
                    break;
                case Channel.Scale:
                    pose.Scale *= Vector2.Lerp(Vector2.One, value, weight);
                    break;
                case Channel.Alpha:
                    pose.Alpha *= float.Lerp(1, value.X, weight);
                    break;
            }
        }
    }

    private RigClip Key(string part, Channel channel, (float At, float Value)[] keys) =>
        Key(part, channel, Array.ConvertAll(keys, key => (key.At, key.Value, key.Value)));

    private RigClip Key(string part, Channel channel, (float At, float X, float Y)[] keys)
    {
        var points = Array.ConvertAll(keys, key => (key.At, new Vector2(key.X, key.Y)));
        tracks.Add((part, channel, new Keys<Vector2>(points, Ease, Vector2.Lerp)));
        return this;
    }
}
