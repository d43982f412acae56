namespace Korvan.Content;

/// <summary>Marks where a portal or a lift will open. Whoever fetched what lay there would leave, so drops slide away from it.</summary>
public sealed class WayOut : Component;
