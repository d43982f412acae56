namespace Korvan.Tools;

/// <summary>
/// Marks a static method that takes a <see cref="Host"/> and plays the game up to a moment worth seeing.
/// <c>shot</c> draws that moment; a test calls the same method and asserts on it.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ScenarioAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
