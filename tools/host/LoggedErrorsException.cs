namespace Korvan.Tools;

/// <summary>Ends a hosted game that has logged errors.</summary>
public sealed class LoggedErrorsException(IReadOnlyList<string> errors)
    : Exception("The game logged errors:\n" + string.Join('\n', errors))
{
    public IReadOnlyList<string> Errors => errors;
}
