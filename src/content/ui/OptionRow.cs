namespace Korvan.Content;

/// <summary>The parts of a settings row.</summary>
public sealed record OptionRow(Entity Entity, Label Name, Label Value, Button Previous, Button Next);
