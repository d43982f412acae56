using System.Buffers;
using System.IO.MemoryMappedFiles;
using System.Runtime.InteropServices;

namespace Korvan.Platform;

/// <summary>A file's bytes as memory, to read only. They take room only once they are read.</summary>
internal sealed unsafe class MappedFile : MemoryManager<byte>
{
    private const int NotNeeded = 4;

    private readonly MemoryMappedViewAccessor view;
    private readonly int length;

    /// <summary>The stream may be closed afterwards.</summary>
    public MappedFile(FileStream file)
    {
        const MemoryMappedFileAccess Access = MemoryMappedFileAccess.Read;
        using var map = MemoryMappedFile.CreateFromFile(
            file,
            mapName: null,
            0,
            Access,
            HandleInheritability.None,
            leaveOpen: true
        );
        view = map.CreateViewAccessor(0, 0, Access);
        length = (int)file.Length;
    }

    private byte* Start => (byte*)view.SafeMemoryMappedViewHandle.DangerousGetHandle();

    /// <summary>Has a reader of the same file pass a length and that many bytes, and gives those without reading them.</summary>
    public ReadOnlyMemory<byte> Take(BinaryReader reader)
    {
        int count = reader.ReadInt32();
        int end = (int)reader.BaseStream.Seek(count, SeekOrigin.Current);
        return Memory[(end - count)..end];
    }

    /// <summary>Gives back the room of all that was read so far, where the system can be told. It can still be read again.</summary>
    public void Shed()
    {
        if (
            OperatingSystem.IsLinux()
            && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "madvise", out nint advise)
        )
            ((delegate* unmanaged<byte*, nuint, int, int>)advise)(Start, (nuint)length, NotNeeded);
    }

    public override Span<byte> GetSpan() => new(Start, length);

    public override MemoryHandle Pin(int elementIndex = 0) => new(Start + elementIndex);

    public override void Unpin() { }

    protected override void Dispose(bool disposing) => view.Dispose();
}
