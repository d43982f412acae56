using Silk.NET.OpenGL;

namespace Korvan.Platform;

/// <summary>One mipmapped array texture for all sprites and glyphs, which enter it when first drawn.</summary>
/// <remarks>
/// When it is full it clears the page that shows least, so that little has to be loaded again. If that does not help it
/// starts afresh. It never grows: a driver keeps the old pages for a while beside the new, which would break the memory budget.
/// </remarks>
internal sealed unsafe class Atlas : IDisposable
{
    private const int PageSize = 2048;
    private const int MipLevels = 3;

    /// <summary>Filling up again within this many frames means that making room did not help.</summary>
    private const int CrowdedFrames = 10;

    private readonly GL gl;
    private readonly int pages;
    private readonly RasterLibrary library;
    private readonly GlyphLibrary glyphLibrary;
    private readonly Dictionary<GlyphKey, Tenant> glyphs = [];
    private Tenant?[] sprites = new Tenant?[4096];
    private uint[] scratch = [];
    private ShelfPacker packer;
    private long frame;
    private long lastFull = -CrowdedFrames;

    /// <summary>How often it has been full, each time soon after the last.</summary>
    private int timesFull;

    public Atlas(GL gl, RasterLibrary library, GlyphLibrary glyphLibrary, int pages)
    {
        (this.gl, this.library, this.glyphLibrary) = (gl, library, glyphLibrary);
        this.pages = pages;
        packer = new(PageSize, pages);
        Texture = gl.GenTexture();
        Allocate();
    }

    /// <summary>Raised before slots are given up, while what was batched with them can still be drawn.</summary>
    public event Action? Emptying;

    public uint Texture { get; }

    public void NextFrame() => frame++;

    public AtlasSlot SlotOf(Sprite sprite)
    {
        if (sprite.Id >= sprites.Length)
            Array.Resize(ref sprites, sprite.Id * 2);
        return Show(sprites[sprite.Id] ??= Add(library.Of(sprite)));
    }

    public AtlasSlot SlotOf(in GlyphKey glyph) =>
        Show(glyphs.TryGetValue(glyph, out var tenant) ? tenant : glyphs[glyph] = Add(glyphLibrary.Of(glyph)));

    /// <summary>Sheds everything. Not for the middle of a frame.</summary>
    public void Reset()
    {
        Empty();
        library.Settle();
    }

    public void Dispose() => gl.DeleteTexture(Texture);

    private AtlasSlot Show(Tenant tenant)
    {
        tenant.LastShown = frame;
        return tenant.Slot;
    }

    private Tenant Add(Raster raster)
    {
        if (raster.Width == 0)
            return new(AtlasSlot.Empty, Page: 0, Pixels: 0);

        (int X, int Y, int Page) place;
        while (!packer.TryPlace(raster.PaddedWidth, raster.PaddedHeight, out place))
            MakeRoom();
        Upload(raster, place.X, place.Y, place.Page);

        var bottomLeft = new Vector2(place.X + Raster.Padding, place.Y + Raster.Padding + raster.Height) / PageSize;
        var span = new Vector2(raster.Width, -raster.Height) / PageSize / raster.Area.Size;
        var slot = new AtlasSlot(raster.Area, bottomLeft - raster.Area.Min * span, span, place.Page);
        return new(slot, place.Page, raster.PaddedWidth * raster.PaddedHeight);
    }

    private void MakeRoom()
    {
        Emptying?.Invoke();
        timesFull = frame - lastFull < CrowdedFrames ? timesFull + 1 : 1;
        lastFull = frame;
        if (timesFull < pages)
            ClearPage(QuietestPage());
        else
            Empty();
    }

    private int QuietestPage()
    {
        Span<int> shown = stackalloc int[pages];
        foreach (var tenant in sprites.Concat(glyphs.Values))
            if (tenant != null && frame - tenant.LastShown < CrowdedFrames)
                shown[tenant.Page] += tenant.Pixels;
        int quietest = 0;
        for (int page = 1; page < pages; page++)
            quietest = shown[page] < shown[quietest] ? page : quietest;
        return quietest;
    }

    private void ClearPage(int page)
    {
        packer.Clear(page);
        foreach (ref var tenant in sprites.AsSpan())
            if (tenant?.Page == page)
                tenant = null;
        foreach (var (glyph, tenant) in glyphs)
            if (tenant.Page == page)
                glyphs.Remove(glyph);
    }

    private void Empty()
    {
        (packer, timesFull) = (new(PageSize, pages), 0);
        Array.Clear(sprites);
        glyphs.Clear();
    }

    private void Allocate()
    {
        const TextureTarget Target = TextureTarget.Texture2DArray;

        gl.BindTexture(Target, Texture);
        gl.TexParameter(Target, TextureParameterName.TextureMaxLevel, MipLevels - 1);
        gl.TexParameter(Target, TextureParameterName.TextureMinFilter, (int)GLEnum.LinearMipmapNearest);
        gl.TexParameter(Target, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(Target, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);

        // Leans towards the larger mipmap, which keeps ink lines crisp.
        gl.TexParameter(Target, TextureParameterName.TextureLodBias, -0.3f);
        for (int level = 0; level < MipLevels; level++)
        {
            uint size = (uint)PageSize >> level;
            gl.TexImage3D(
                Target,
                level,
                InternalFormat.Rgba8,
                size,
                size,
                (uint)pages,
                0,
                PixelFormat.Rgba,
                PixelType.UnsignedByte,
                pixels: null
            );
        }
    }

    private void Upload(Raster raster, int x, int y, int page)
    {
        var (width, height) = (raster.PaddedWidth, raster.PaddedHeight);
        if (scratch.Length < width * height)
            scratch = new uint[BitOperations.RoundUpToPowerOf2((uint)(width * height))];
        raster.Unpack(scratch);

        gl.BindTexture(TextureTarget.Texture2DArray, Texture);
        for (int level = 0; level < MipLevels; level++)
        {
            if (level > 0)
                Halve(scratch, width >> level, height >> level);
            fixed (uint* pixels = scratch)
                gl.TexSubImage3D(
                    TextureTarget.Texture2DArray,
                    level,
                    x >> level,
                    y >> level,
                    page,
                    (uint)width >> level,
                    (uint)height >> level,
                    1,
                    PixelFormat.Rgba,
                    PixelType.UnsignedByte,
                    pixels
                );
        }
    }

    /// <summary>Shrinks a picture in place to the given size, half its own, averaging two channels at a time.</summary>
    private static void Halve(Span<uint> pixels, int width, int height)
    {
        const uint Even = 0x00FF00FF;
        const uint Rounding = 0x00020002;
        for (int y = 0; y < height; y++)
        {
            for (int x = 0; x < width; x++)
            {
                int top = y * 4 * width + x * 2;
                var (a, b, c, d) = (pixels[top], pixels[top + 1], pixels[top + width * 2], pixels[top + width * 2 + 1]);
                uint low = (a & Even) + (b & Even) + (c & Even) + (d & Even) + Rounding;
                uint high = (a >> 8 & Even) + (b >> 8 & Even) + (c >> 8 & Even) + (d >> 8 & Even) + Rounding;
                pixels[y * width + x] = (low >> 2 & Even) | (high >> 2 & Even) << 8;
            }
        }
    }

    /// <summary>A picture in the atlas.</summary>
    private sealed record Tenant(AtlasSlot Slot, int Page, int Pixels)
    {
        public long LastShown { get; set; }
    }
}
