using Korvan.Platform;
using SkiaSharp;

namespace Korvan.Tools;

/// <summary>The part that the picture-making verbs share.</summary>
internal static class Png
{
    /// <summary>Makes a picture with the real renderer and writes it; gives the exit code.</summary>
    public static int Write(FileInfo file, Func<OffscreenRenderer, SKBitmap> draw)
    {
        try
        {
            using var screen = new OffscreenRenderer();
            using var bitmap = draw(screen);
            Save(bitmap, file);
            return 0;
        }
        catch (Exception error) when (error is PlatformException or IOException or UnauthorizedAccessException)
        {
            return Program.Fail(error.Message);
        }
    }

    public static void Save(SKBitmap picture, FileInfo file)
    {
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        file.Directory?.Create();
        File.WriteAllBytes(file.FullName, png.ToArray());
    }
}
