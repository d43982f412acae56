namespace Korvan.Engine;

/// <summary>The files shipped beside the program, by paths such as "rooms/court/start.room".</summary>
public static class Assets
{
    public static string Folder { get; } = Path.Combine(AppContext.BaseDirectory, "assets");

    /// <summary>A file's text, or null when there is no such file.</summary>
    public static string? ReadText(string path)
    {
        var file = Path.Combine(Folder, path);
        return File.Exists(file) ? File.ReadAllText(file) : null;
    }

    /// <summary>The paths of all files in and below a folder, in the same order on every system.</summary>
    public static IReadOnlyList<string> List(string folder, string pattern = "*")
    {
        var root = Path.Combine(Folder, folder);
        if (!Directory.Exists(root))
            return [];
        return Directory
            .EnumerateFiles(root, pattern, SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(Folder, file).Replace('\\', '/'))
            .Order(StringComparer.Ordinal)
            .ToList();
    }
}
