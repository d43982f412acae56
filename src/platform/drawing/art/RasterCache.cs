using System.Security.Cryptography;

namespace Korvan.Platform;

/// <summary>The file that keeps rasterised sheets between runs, each under a key made from all that it depends on.</summary>
public sealed class RasterCache(string folder)
{
    public string FilePath { get; } = Path.Combine(folder, "art.cache");

    /// <summary>Gives nothing when the file is absent, unreadable or damaged.</summary>
    public Dictionary<string, Raster[]> Read()
    {
        try
        {
            using var file = File.OpenRead(FilePath);
            using var reader = new BinaryReader(file);
            byte[] checksum = reader.ReadBytes(SHA256.HashSizeInBytes);
            if (!checksum.AsSpan().SequenceEqual(SHA256.HashData(file)))
                return [];

            file.Position = checksum.Length;
            if (reader.ReadInt32() != SheetRasteriser.Version)
                return [];

            var sheets = new Dictionary<string, Raster[]>();
            while (file.Position < file.Length)
                sheets[reader.ReadString()] =
                [
                    .. Enumerable.Range(0, reader.ReadInt32()).Select(_ => ReadRaster(reader)),
                ];
            return sheets;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return [];
        }
    }

    /// <summary>Replaces the file in one step. Failing to only costs time at the next start, so it is a warning.</summary>
    public void Write(IEnumerable<KeyValuePair<string, Raster[]>> sheets)
    {
        string draft = $"{FilePath}.{Environment.ProcessId}";
        try
        {
            Directory.CreateDirectory(folder);
            using (var file = File.Create(draft))
                Write(file, sheets);
            File.Move(draft, FilePath, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The art cache could not be written: {error.Message}");
        }
    }

    private static void Write(FileStream file, IEnumerable<KeyValuePair<string, Raster[]>> sheets)
    {
        using var writer = new BinaryWriter(file);
        writer.Write(new byte[SHA256.HashSizeInBytes]);
        writer.Write(SheetRasteriser.Version);
        foreach (var (key, rasters) in sheets)
        {
            writer.Write(key);
            writer.Write(rasters.Length);
            foreach (var raster in rasters)
                WriteRaster(writer, raster);
        }

        file.Position = SHA256.HashSizeInBytes;
        byte[] checksum = SHA256.HashData(file);
        file.Position = 0;
        writer.Write(checksum);
    }

    private static Raster ReadRaster(BinaryReader reader) =>
        new(
            reader.ReadInt32(),
            reader.ReadInt32(),
            new Rect(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle()),
            reader.ReadBytes(reader.ReadInt32())
        );

    private static void WriteRaster(BinaryWriter writer, Raster raster)
    {
        writer.Write(raster.Width);
        writer.Write(raster.Height);
        writer.Write(raster.Area.Min.X);
        writer.Write(raster.Area.Min.Y);
        writer.Write(raster.Area.Width);
        writer.Write(raster.Area.Height);
        writer.Write(raster.Packed.Length);
        writer.Write(raster.Packed);
    }
}
