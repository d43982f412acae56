using System.Security.Cryptography;
using System.Text;

namespace Korvan.Platform;

/// <summary>A file that only saves time. It is trusted when it is whole and of the given edition, and otherwise ignored.</summary>
public sealed class CacheFile(string path, string edition)
{
    public string FilePath => path;

    /// <summary>Gives false, without calling <paramref name="read"/>, when the file is absent, damaged or of another edition.</summary>
    public bool TryRead(Action<BinaryReader> read)
    {
        try
        {
            using var file = File.OpenRead(path);
            using var reader = new BinaryReader(file);
            byte[] checksum = reader.ReadBytes(SHA256.HashSizeInBytes);
            if (!checksum.AsSpan().SequenceEqual(ChecksumOf(file)))
                return false;
            file.Position = checksum.Length;
            read(reader);
            return true;
        }
        catch (Exception error) when (DataFiles.IsFileError(error))
        {
            return false;
        }
    }

    /// <summary>Replaces the file in one step. Failing to only costs time at the next start, so it is a warning.</summary>
    public void Write(Action<BinaryWriter> write)
    {
        // One name for every process, so that a draft left by one that was killed does not stay for good.
        string draft = path + ".draft";
        bool ownsDraft = false;
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            using (var file = File.Create(draft))
            {
                ownsDraft = true;
                using var writer = new BinaryWriter(file);
                file.Position = SHA256.HashSizeInBytes;
                write(writer);
                byte[] checksum = ChecksumOf(file);
                file.Position = 0;
                writer.Write(checksum);
            }
            File.Move(draft, path, overwrite: true);
            ownsDraft = false;
        }
        catch (Exception error) when (DataFiles.IsFileError(error))
        {
            Log.Warning($"{Path.GetFileName(path)} could not be written: {error.Message}");
        }
        finally
        {
            if (ownsDraft)
                Discard(draft);
        }
    }

    /// <summary>On a full disk a failed draft has taken the space that the saves need.</summary>
    private static void Discard(string draft)
    {
        try
        {
            File.Delete(draft);
        }
        catch (Exception error) when (DataFiles.IsFileError(error))
        {
            Log.Warning($"{Path.GetFileName(draft)} could not be removed: {error.Message}");
        }
    }

    /// <summary>The edition is the key of the checksum, so that a file of another edition fails as a damaged one does.</summary>
    private byte[] ChecksumOf(FileStream file)
    {
        file.Position = SHA256.HashSizeInBytes;
        return HMACSHA256.HashData(Encoding.UTF8.GetBytes(edition), new BufferedStream(file, 1 << 16));
    }
}
