namespace Korvan.Game;

/// <summary>Reads and writes the save files: each is one line of Base64 that holds one record.</summary>
public static class _Sc_SaveSystem
{
    // Real files take a few kilobytes.
    private const int LargestFile = 256 * 1024;

    public static void Save(ISaved holder, string fileName)
    {
        Log.Info($"SaveSystemCalled {fileName}");
        Write(SaveRecord.Of(holder), fileName);
    }

    /// <summary>
    /// Overwrites every saved value of the holder. A missing file gives a new holder's defaults and is created;
    /// so does one that cannot be read, once it has been set aside.
    /// </summary>
    public static void Load<T>(T holder, string fileName)
        where T : ISaved, new() => ReadOrCreate(SaveRecord.Of(new T()), fileName).CopyTo(holder);

    private static SaveRecord ReadOrCreate(SaveRecord defaults, string fileName)
    {
        string path = DataFiles.PathOf(fileName);
        try
        {
            if (File.Exists(path))
                return Read(path, defaults);
            Log.Info($"Save File Not Found in {path}");
        }
        catch (Exception error) when (error is InvalidDataException or FormatException || IsFileError(error))
        {
            Log.Warning($"Cannot read {path}: {error.Message}");
            if (!SetAside(path))
                return defaults;
        }
        Write(defaults, fileName);
        return defaults;
    }

    private static SaveRecord Read(string path, SaveRecord defaults) =>
        new FileInfo(path).Length > LargestFile
            ? throw new InvalidDataException("It is too large to be a save.")
            : RecordReader.Read(Convert.FromBase64String(File.ReadAllText(path)), defaults);

    private static void Write(SaveRecord record, string fileName) =>
        DataFiles.Write(fileName, Convert.ToBase64String(RecordWriter.Write(record)) + Environment.NewLine);

    /// <summary>Renames a bad file, without replacing one set aside earlier, so that it can still be rescued.</summary>
    private static bool SetAside(string path)
    {
        string aside = $"{path}.bad";
        for (int number = 2; File.Exists(aside); number++)
            aside = $"{path}.bad{number}";
        try
        {
            File.Move(path, aside);
            return true;
        }
        catch (Exception error) when (IsFileError(error))
        {
            Log.Warning($"Cannot set {path} aside: {error.Message}");
            return false;
        }
    }

    private static bool IsFileError(Exception error) => error is IOException or UnauthorizedAccessException;
}
