namespace Korvan.Engine;

/// <summary>Small named numbers that last between launches, kept as "key=value" lines in the data folder.</summary>
public static class Preferences
{
    private const string FileName = "preferences.txt";

    private static Dictionary<string, int> Values => World.Service<Store>().Values;

    public static bool Has(string key) => Values.ContainsKey(key);

    public static int Get(string key, int fallback = 0) => Values.GetValueOrDefault(key, fallback);

    public static void Set(string key, int value)
    {
        Values[key] = value;
        DataFiles.Write(FileName, string.Concat(Values.Select(pair => $"{pair.Key}={pair.Value}\n")));
    }

    /// <summary>One world's preferences, read from their file.</summary>
    private sealed class Store : Service
    {
        public Store()
        {
            var path = DataFiles.PathOf(FileName);
            try
            {
                foreach (var line in File.Exists(path) ? File.ReadAllLines(path) : [])
                    if (line.Split('=') is [var key, var text] && int.TryParse(text, out var value))
                        Values[key] = value;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                Log.Warning($"Cannot read {path}: {exception.Message}");
            }
        }

        public Dictionary<string, int> Values { get; } = [];
    }
}
