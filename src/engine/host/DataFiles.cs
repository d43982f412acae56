using System.Text;

namespace Korvan.Engine;

/// <summary>Writes to the data folder so that an interruption leaves the old file or the new one.</summary>
public static class DataFiles
{
    public static string PathOf(string fileName) => Path.Join(App.DataFolder, fileName);

    /// <summary>Replaces a file. A folder that cannot be written is logged and answered with false.</summary>
    public static bool Write(string fileName, string text)
    {
        var path = PathOf(fileName);
        var draft = path + ".tmp";
        try
        {
            Directory.CreateDirectory(App.DataFolder);
            using (var stream = File.Create(draft))
            {
                stream.Write(Encoding.UTF8.GetBytes(text));
                stream.Flush(flushToDisk: true);
            }
            File.Move(draft, path, overwrite: true);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Cannot write {path}: {exception.Message}");
            return false;
        }
    }
}
