namespace Korvan.Engine;

/// <summary>A picture file that cannot be understood.</summary>
public sealed class ArtException(string path, int line, string problem)
    : Exception($"assets/{Art.Folder}/{path}.svg, line {line}: {problem}");
