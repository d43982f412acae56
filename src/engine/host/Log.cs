namespace Korvan.Engine;

/// <summary>The debug log. Whoever hosts the game listens to it.</summary>
public static class Log
{
    public static event Action<LogLevel, string>? Written;

    public static void Info(string message) => Written?.Invoke(LogLevel.Info, message);

    public static void Warning(string message) => Written?.Invoke(LogLevel.Warning, message);

    public static void Error(string message) => Written?.Invoke(LogLevel.Error, message);

    public static void Error(Exception exception, object? source) => Error($"{source}: {exception}");

    /// <summary>Runs a callback whose failure must not end the frame.</summary>
    public static void Guard(Action action, object? source)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Error(exception, source);
        }
    }
}
