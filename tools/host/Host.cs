namespace Korvan.Tools;

/// <summary>
/// A whole game without a screen, for tests and tools: a stepped clock, a temporary data folder and the real content.
/// Any logged error fails the frame in which it was written.
/// </summary>
public sealed partial class Host : IDisposable
{
    private readonly List<string> errors = [];
    private readonly bool ownsDataFolder;

    public Host(int seed = 1, string? dataFolder = null)
    {
        ownsDataFolder = dataFolder == null;
        DataFolder = dataFolder ?? Path.Combine(Path.GetTempPath(), $"korvan-{Guid.NewGuid():N}");
        // A set-up that failed half-way never closed its world, and must not fail everything after it.
        if (World.IsOpen)
            World.Current.Dispose();
        StaticState.Reset();
        World = new(DataFolder, seed);
        Log.Written += Record;
        GameContent.Install();
    }

    /// <summary>Raised after each frame.</summary>
    public event Action? Ticked;

    public World World { get; }

    public string DataFolder { get; }

    /// <summary>A logged warning counts as an error.</summary>
    public bool FailsOnWarnings { get; init; }

    /// <summary>Puts a new entity with one component into the scene.</summary>
    public T Spawn<T>(T component, Vector2 position = default)
        where T : Component
    {
        var entity = new Entity(typeof(T).Name) { Position = position };
        entity.Add(component);
        Scene.Add(entity);
        return component;
    }

    public void Frames(int count = 1)
    {
        for (var i = 0; i < count; i++)
        {
            World.Tick(1f / App.FrameRate);
            Ticked?.Invoke();
            ThrowOnErrors();
        }
    }

    /// <summary>Runs frames for a length of real time.</summary>
    public void Seconds(float seconds) => Frames(Maths.Round(seconds * App.FrameRate));

    /// <summary>Runs frames until a condition holds, and fails when it has not within a length of real time.</summary>
    public void Until(
        Func<bool> condition,
        float seconds = 10,
        [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(condition))] string description = ""
    )
    {
        var deadline = Time.RealNow + seconds;
        while (!condition())
        {
            if (Time.RealNow > deadline)
                throw new TimeoutException($"Still false after {seconds} s: {description}");
            Frames();
        }
    }

    /// <summary>The errors logged since the last frame, which then no longer count as a failure.</summary>
    public IReadOnlyList<string> TakeErrors()
    {
        var taken = errors.ToList();
        errors.Clear();
        return taken;
    }

    public void Dispose()
    {
        World.Dispose();
        Log.Written -= Record;
        if (ownsDataFolder && Directory.Exists(DataFolder))
            Directory.Delete(DataFolder, recursive: true);
        ThrowOnErrors();
    }

    private void Record(LogLevel level, string message)
    {
        if (level == LogLevel.Error || (level == LogLevel.Warning && FailsOnWarnings))
            errors.Add(message);
    }

    private void ThrowOnErrors()
    {
        if (errors.Count > 0)
            throw new LoggedErrorsException([.. TakeErrors().Distinct()]);
    }
}
