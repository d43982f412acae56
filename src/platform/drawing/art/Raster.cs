using System.IO.Compression;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Korvan.Platform;

/// <summary>A picture's pixels, trimmed to what is drawn and kept compressed until the atlas wants them.</summary>
/// <param name="Width">The width of the content in pixels.</param>
/// <param name="Height">Its height.</param>
/// <param name="Area">Where the content lies in the picture's box, as fractions of the box, y up.</param>
/// <param name="Packed">Premultiplied RGBA rows from the top, with <see cref="Padding"/> around them.</param>
public sealed record Raster(int Width, int Height, Rect Area, ReadOnlyMemory<byte> Packed)
{
    /// <summary>One texel of the smallest mipmap. It repeats the edge, so that tiles meet without a seam.</summary>
    public const int Padding = 4;

    private const int PackingQuality = 1;
    private const int PackingWindow = 20;
    private const uint EveryChannel = 0x01010101;

    public static Raster Empty { get; } = new(0, 0, default, default);

    /// <summary>Whether the picture is all white, so that only its coverage is packed, a byte for each pixel.</summary>
    public bool IsMask { get; private init; }

    public int PaddedWidth => Padded(Width);

    public int PaddedHeight => Padded(Height);

    /// <summary>Draws into a clear bitmap that covers <paramref name="box"/>, and keeps what was drawn.</summary>
    public static Raster Draw(int width, int height, Rect box, Action<SKCanvas> draw, bool isMask = false)
    {
        using var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear();
            draw(canvas);
        }

        var pixels = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
        var used = UsedArea(pixels, width, height);
        if (used.IsEmpty)
            return Empty;

        var scale = box.Size / new Vector2(width, height);
        var area = new Rect(
            box.Min + new Vector2(used.Left, height - used.Bottom) * scale,
            box.Min + new Vector2(used.Right, height - used.Top) * scale
        );
        uint[] padded = Pad(pixels, width, height, used);
        byte[] packed = Pack(isMask ? CoverageOf(padded) : MemoryMarshal.AsBytes(padded.AsSpan()));
        return new Raster(used.Width, used.Height, area, packed) { IsMask = isMask };
    }

    /// <summary>Writes the padded pixels to the start of <paramref name="pixels"/>.</summary>
    public void Unpack(Span<uint> pixels)
    {
        var bytes = MemoryMarshal.AsBytes(pixels);
        if (!BrotliDecoder.TryDecompress(Packed.Span, bytes, out int length))
            throw new InvalidDataException("A picture's pixels are damaged.");
        if (!IsMask)
            return;
        // From the end, so that no byte is overwritten before it is read.
        for (int i = length - 1; i >= 0; i--)
            pixels[i] = bytes[i] * EveryChannel;
    }

    private static int Padded(int length) => (length + 3 * Padding - 1) / Padding * Padding;

    /// <summary>The drawn pixels with a clear margin, into which their edge can fade when minified.</summary>
    private static SKRectI UsedArea(ReadOnlySpan<uint> pixels, int width, int height)
    {
        var (left, top, right, bottom) = (width, height, 0, 0);
        for (int y = 0; y < height; y++)
        {
            var row = pixels.Slice(y * width, width);
            int first = row.IndexOfAnyExcept(0u);
            if (first >= 0)
                (left, top, right, bottom) = (
                    Math.Min(left, first),
                    Math.Min(top, y),
                    Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1),
                    y + 1
                );
        }
        return right == 0
            ? SKRectI.Empty
            : new SKRectI(
                Math.Max(0, left - Padding),
                Math.Max(0, top - Padding),
                Math.Min(width, right + Padding),
                Math.Min(height, bottom + Padding)
            );
    }

    private static uint[] Pad(ReadOnlySpan<uint> pixels, int width, int height, SKRectI used)
    {
        var (columns, rows) = (Padded(used.Width), Padded(used.Height));
        // Not from the shared pool, which would keep a set of these large buffers for each core.
        uint[] padded = GC.AllocateUninitializedArray<uint>(columns * rows);
        for (int y = 0; y < rows; y++)
        {
            var from = pixels.Slice(Math.Clamp(used.Top + y - Padding, 0, height - 1) * width + used.Left, used.Width);
            var to = padded.AsSpan(y * columns, columns);
            to[..Padding].Fill(from[0]);
            from.CopyTo(to[Padding..]);
            to[(Padding + from.Length)..].Fill(from[^1]);
        }
        return padded;
    }

    /// <summary>The alphas, gathered at the start of the same memory.</summary>
    private static Span<byte> CoverageOf(Span<uint> pixels)
    {
        var coverage = MemoryMarshal.AsBytes(pixels)[..pixels.Length];
        for (int i = 0; i < pixels.Length; i++)
            coverage[i] = (byte)(pixels[i] >> 24);
        return coverage;
    }

    private static byte[] Pack(ReadOnlySpan<byte> bytes)
    {
        byte[] buffer = GC.AllocateUninitializedArray<byte>(BrotliEncoder.GetMaxCompressedLength(bytes.Length));
        BrotliEncoder.TryCompress(bytes, buffer, out int length, PackingQuality, PackingWindow);
        return buffer[..length];
    }
}
