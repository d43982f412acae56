namespace Korvan.Engine;

/// <summary>Keyed values and events for an animator state. It writes only what it keys; times are in seconds.</summary>
public sealed class Clip(float length = 0, bool loop = false)
{
    private readonly List<Action<float>> tracks = [];
    private readonly List<(float Time, Action Call)> events = [];
    private Ease ease = Ease.InOut;

    /// <summary>The given length, or the time of the last key or event if that is later.</summary>
    public float Length { get; private set; } = length;

    public bool Loop => loop;

    /// <summary>Sets the ease of the tracks declared after this call.</summary>
    public Clip Eased(Ease value)
    {
        ease = value;
        return this;
    }

    /// <summary>Drives any number: an alpha, a fill, a width.</summary>
    public Clip Float(Action<float> write, params (float Time, float Value)[] keys) => Track(write, keys, float.Lerp);

    public Clip Vector(Action<Vector2> write, params (float Time, Vector2 Value)[] keys) =>
        Track(write, keys, Vector2.Lerp);

    public Clip Vector(Action<Vector2> write, params (float Time, float X, float Y)[] keys) =>
        Vector(write, Array.ConvertAll(keys, key => (key.Time, new Vector2(key.X, key.Y))));

    public Clip Tint(Action<Color> write, params (float Time, Color Value)[] keys) => Track(write, keys, Color.Lerp);

    public Clip Flag(Action<bool> write, params (float Time, bool Value)[] keys) =>
        Track(write, keys, (from, _, _) => from);

    public Clip Position(Entity target, params (float Time, float X, float Y)[] keys) =>
        Vector(Guarded<Vector2>(target, value => target.LocalPosition = value), keys);

    public Clip Scale(Entity target, params (float Time, float X, float Y)[] keys) =>
        Vector(Guarded<Vector2>(target, value => target.LocalScale = value), keys);

    public Clip Scale(Entity target, params (float Time, float Value)[] keys) =>
        Float(Guarded<float>(target, value => target.LocalScale = new Vector2(value)), keys);

    public Clip Angle(Entity target, params (float Time, float Value)[] keys) =>
        Float(Guarded<float>(target, value => target.LocalAngle = value), keys);

    public Clip Active(Entity target, params (float Time, bool Value)[] keys) =>
        Flag(Guarded<bool>(target, value => target.Active = value), keys);

    /// <summary>Calls <paramref name="call"/> each time playback passes <paramref name="time"/>.</summary>
    public Clip Event(float time, Action call)
    {
        events.Insert(events.FindLastIndex(other => other.Time <= time) + 1, (time, call));
        Length = Math.Max(Length, time);
        return this;
    }

    /// <summary>Writes every track's value for a playing time, which wraps in a loop.</summary>
    public void Apply(float time)
    {
        if (loop && Length > 0)
            time %= Length;
        foreach (var track in tracks)
            track(time);
    }

    /// <summary>Raises the events after <paramref name="from"/> up to and including <paramref name="to"/>.</summary>
    internal void RaiseEvents(float from, float to)
    {
        if (events.Count == 0)
            return;
        var repeats = loop && Length > 0;
        var lastLap = repeats ? (int)(to / Length) : 0;
        for (var lap = repeats ? (int)(Math.Max(from, 0) / Length) : 0; lap <= lastLap; lap++)
        {
            foreach (var (time, call) in events)
            {
                var at = lap * Length + time;
                if (at > from && at <= to)
                    call();
            }
        }
    }

    private Clip Track<T>(Action<T> write, (float Time, T Value)[] points, Func<T, T, float, T> blend)
    {
        var keys = new Keys<T>(points, ease, blend);
        tracks.Add(time => write(keys.At(time)));
        Length = Math.Max(Length, keys.End);
        return this;
    }

    private static Action<T> Guarded<T>(Entity target, Action<T> write) =>
        value =>
        {
            if (target != null)
                write(value);
        };
}
