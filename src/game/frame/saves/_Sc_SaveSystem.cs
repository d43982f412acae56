namespace Korvan.Game;

/// <summary>Reads and writes the save files: each is one line of Base64 that holds one record.</summary>
/// <remarks>
/// Loading a missing file gives a new holder's defaults and creates it; so does loading one that cannot be read, once
/// it has been set aside. One that cannot be set aside either is left as it is until it has been read.
/// What could not be written is kept in memory, where it stands in for its file until a later save succeeds.
/// </remarks>
public static class _Sc_SaveSystem
{
    // Real files take a few kilobytes.
    private const int LargestFile = 256 * 1024;
    private const string OptionsFile = "options.krvn";
    private const string AchievementsFile = "achievements.krvn";
    private const string RealAchievementsFile = "real.krvn";

    /// <summary>The paths of the files whose holders have defaults in place of what is stored.</summary>
    private static readonly HashSet<string> Unread = [];

    /// <summary>By path, the texts of the files that could not be written.</summary>
    private static readonly Dictionary<string, string> Unwritten = [];

    /// <summary>Set when a save fails, until all is saved after all. Whoever tells the player takes it back.</summary>
    public static bool HasNewFailure
    {
        get => field && Unread.Count + Unwritten.Count > 0;
        set;
    }

    /// <returns>Whether it has reached its file.</returns>
    public static bool SavePlayer(_Sc_DataToSave holder, string fileName)
    {
        Log.Info($"SaveSystemCalled {fileName}");
        return Write(new _Sc_PlayerData(holder), fileName);
    }

    /// <summary>Whether a file holds something that has not been read, so that its holder has defaults.</summary>
    public static bool IsUnread(string fileName) => Unread.Contains(DataFiles.PathOf(fileName));

    public static _Sc_PlayerData loadPlayer(string fileName) => Load(fileName, () => new _Sc_PlayerData(new()));

    public static void saveOptions(_Sc_OptionsToSave holder) => SaveShared(new _Sc_OptionsData(holder), OptionsFile);

    public static _Sc_OptionsData loadOptions() => Load(OptionsFile, () => new _Sc_OptionsData(new()));

    public static void saveAchievements(_Sc_AchievementsToSave holder) =>
        SaveShared(new _Sc_AchievementsData(holder), AchievementsFile);

    public static _Sc_AchievementsData loadAchievements() =>
        Load(AchievementsFile, () => new _Sc_AchievementsData(new()));

    public static void saveRealAchi(_Sc_RealAchievementsToSave holder) =>
        SaveShared(new _Sc_RealAchievementsData(holder), RealAchievementsFile);

    public static _Sc_RealAchievementsData loadRealAchi() =>
        Load(RealAchievementsFile, () => new _Sc_RealAchievementsData(new()));

    /// <summary>Writes one of the files that all slots share.</summary>
    private static void SaveShared(SaveRecord record, string fileName)
    {
        Log.Info("SaveOptions");
        Write(record, fileName);
    }

    private static T Load<T>(string fileName, Func<T> defaults)
        where T : SaveRecord
    {
        string path = DataFiles.PathOf(fileName);
        Unread.Remove(path);
        try
        {
            if (Unwritten.ContainsKey(path) || File.Exists(path))
                return RecordReader.Read(ReadBytes(path), defaults());
            Log.Info($"Save File Not Found in {path}");
        }
        catch (Exception error) when (error is InvalidDataException or FormatException || DataFiles.IsFileError(error))
        {
            Log.Warning($"Cannot read {path}: {error.Message}");
            if (!SetAside(path))
            {
                Unread.Add(path);
                return defaults();
            }
        }
        var record = defaults();
        Write(record, fileName);
        return record;
    }

    private static byte[] ReadBytes(string path)
    {
        if (!Unwritten.TryGetValue(path, out string? text))
        {
            if (new FileInfo(path).Length > LargestFile)
                throw new InvalidDataException("It is too large to be a save.");
            DataFiles.Retry(() => text = File.ReadAllText(path));
        }
        return Convert.FromBase64String(text!);
    }

    private static bool Write(SaveRecord record, string fileName)
    {
        string path = DataFiles.PathOf(fileName);
        if (Unread.Contains(path))
        {
            Log.Warning($"{fileName} is not saved, since what it holds could not be read.");
        }
        else
        {
            string text = Convert.ToBase64String(RecordWriter.Write(record)) + Environment.NewLine;
            if (DataFiles.Write(fileName, text))
            {
                Unwritten.Remove(path);
                return true;
            }
            Unwritten[path] = text;
        }
        HasNewFailure = true;
        return false;
    }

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
        catch (Exception error) when (DataFiles.IsFileError(error))
        {
            Log.Warning($"Cannot set {path} aside: {error.Message}");
            return false;
        }
    }
}
