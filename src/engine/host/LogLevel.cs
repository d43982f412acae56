namespace Korvan.Engine;

/// <summary>How much a log line matters. Tests and tools fail on an error.</summary>
public enum LogLevel
{
    Info,
    Warning,
    Error,
}
