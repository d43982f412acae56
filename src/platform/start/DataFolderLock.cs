namespace Korvan.Platform;

/// <summary>Keeps a second copy of the game off a data folder, where each would undo what the other saves.</summary>
/// <remarks>The system ties the lock to the open file, so it ends with the program, however that ends. The file stays.</remarks>
public sealed class DataFolderLock : IDisposable
{
    private const string FileName = "in-use.lock";

    /// <summary>How Windows, Linux and macOS refuse a file that another program has locked.</summary>
    private static readonly int[] Refusals = [unchecked((int)0x80070020), 11, 35];

    private FileStream? file;

    /// <exception cref="PlatformException">Another copy uses the folder.</exception>
    public DataFolderLock(string folder, string title)
    {
        try
        {
            Directory.CreateDirectory(folder);
            DataFiles.Retry(() =>
                file = new(Path.Join(folder, FileName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None)
            );
        }
        catch (IOException error) when (Refusals.Contains(error.HResult))
        {
            throw new PlatformException($"{title} is already running: another copy of it uses {folder}.");
        }
        catch (Exception error) when (DataFiles.IsFileError(error))
        {
            // Nothing can be saved here, so there is nothing to protect. The game itself tells the player.
            Log.Warning($"Cannot lock {folder}: {error.Message}");
        }
    }

    public void Dispose() => file?.Dispose();
}
