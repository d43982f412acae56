namespace Korvan.Platform;

/// <summary>The file that keeps rasterised sheets between runs, each under a key made from all that it depends on.</summary>
public sealed class RasterCache(string folder)
{
    private readonly CacheFile file = new(Path.Combine(folder, "art.cache"), $"{SheetRasteriser.Version}");

    private MappedFile? mapped;

    public string FilePath => file.FilePath;

    /// <summary>Gives nothing when the file is absent, unreadable or damaged.</summary>
    public Dictionary<string, Raster[]> Read() => Read(reader => reader.ReadBytes(reader.ReadInt32()));

    /// <summary>The same, with the pixels left in the file. Some systems cannot replace it after that.</summary>
    public Dictionary<string, Raster[]> Map() =>
        Read(reader => (mapped ??= new((FileStream)reader.BaseStream)).Take(reader));

    /// <inheritdoc cref="MappedFile.Shed"/>
    public void Shed() => mapped?.Shed();

    public void Write(IReadOnlyDictionary<string, Raster[]> sheets) =>
        file.Write(writer =>
        {
            writer.Write(sheets.Count);
            foreach (var (key, rasters) in sheets)
            {
                writer.Write(key);
                writer.Write(rasters.Length);
                foreach (var raster in rasters)
                    WriteRaster(writer, raster);
            }
        });

    private Dictionary<string, Raster[]> Read(Func<BinaryReader, ReadOnlyMemory<byte>> readPixels)
    {
        var sheets = new Dictionary<string, Raster[]>();
        file.TryRead(reader =>
        {
            for (int left = reader.ReadInt32(); left > 0; left--)
                sheets[reader.ReadString()] =
                [
                    .. Enumerable.Range(0, reader.ReadInt32()).Select(_ => ReadRaster(reader, readPixels)),
                ];
        });
        return sheets;
    }

    private static Raster ReadRaster(BinaryReader reader, Func<BinaryReader, ReadOnlyMemory<byte>> readPixels) =>
        new(
            reader.ReadInt32(),
            reader.ReadInt32(),
            new Rect(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle()),
            readPixels(reader)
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
        writer.Write(raster.Packed.Span);
    }
}
