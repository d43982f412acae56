namespace Korvan.Content;

/// <summary>A row that shows one value beside its name or icon.</summary>
public sealed class Readout : Component
{
    public required Label Value { get; init; }
}
