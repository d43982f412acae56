using Korvan.Platform;

namespace Korvan.Tests;

/// <summary>Turning pictures into pixels, and the cache of them.</summary>
public sealed class RasterTests
{
    private const string Block = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="-50 -50 100 100" data-density="1">
          <g id="block"><path d="M-40 -40 H0 V0 H-40Z" data-solid="clay" data-shade="M-10 -40 H9 V9 H-10Z"/></g>
          <g id="spare" data-hidden="true"><path d="M20 20 H40 V40 H20Z" fill="#ff3860"/></g>
        </svg>
        """;

    private static readonly SvgShading Shading = SvgShading.FromAssets();

    [Theory]
    [InlineData(Block, 0xffb07c, 0xdd6a3c, 0x93353a, 0xff3860)]
    [InlineData(
        "<svg data-base='block' data-swap='clay:steel steel:plum #ff3860:#4deeff'/>",
        0xf0f6ff,
        0xa9b8d4,
        0x626c98,
        0x4deeff
    )]
    public void ASolidGetsItsFourLayersInItsOwnOrSwappedMaterial(string svg, int light, int body, int shade, int detail)
    {
        var rasters = Rasterise(svg);

        Assert.Equal(0x140f24, ColorAt(rasters[1], -42, -20));
        Assert.Equal(light, ColorAt(rasters[1], -25, -39));
        Assert.Equal(body, ColorAt(rasters[1], -25, -32));
        Assert.Equal(shade, ColorAt(rasters[1], -5, -20));
        Assert.Equal(detail, ColorAt(rasters[2], 30, 30));
        Assert.Equal(rasters[1].Area, rasters[0].Area);
    }

    [Theory]
    [InlineData("<svg data-base='block' data-swap='clay:cheese'/>", "line 1")]
    [InlineData("<svg viewBox='0 0 9 9'>\n<path d='M0 0' data-solid='cheese'/></svg>", "line 2")]
    public void AnUnknownMaterialIsReportedWhereItIsWritten(string svg, string line) =>
        Assert.Contains($"picture.svg, {line}", Assert.Throws<ArtException>(() => Rasterise(svg)).Message);

    [Fact]
    public void TheCacheIsReusedUnlessStaleOrDamaged()
    {
        using var host = new Host();
        string[] paths = ["fx/glow", "fx/shadow"];
        RasterLibrary Open(SvgShading shading) => new(paths, host.DataFolder, shading);
        string file = new RasterCache(host.DataFolder).FilePath;

        var (first, second) = (Open(Shading), Open(Shading));
        Assert.Equal((2, 0), (first.Rasterised, second.Rasterised));
        Assert.Equal(first.Of(Art.Sprite(paths[0])).Packed.Span, second.Of(Art.Sprite(paths[0])).Packed.Span);

        byte[] bytes = File.ReadAllBytes(file);
        bytes[^9] ^= 1;
        File.WriteAllBytes(file, bytes);
        Assert.Equal(2, Open(Shading).Rasterised);
        File.WriteAllBytes(file, bytes[..10]);
        Assert.Equal(2, Open(Shading).Rasterised);
        Assert.Equal(2, Open(new SvgShading("{}")).Rasterised);
    }

    [Fact]
    public void ACacheThatFindsNoRoomLeavesNoDraft()
    {
        using var disk = new Host();
        new CacheFile(Path.Join(disk.DataFolder, "art"), "1").Write(_ => throw new IOException("No space left"));

        Assert.Empty(Directory.GetFiles(disk.DataFolder));
    }

    [Fact]
    public void PixelsLeftInTheCacheFileAreTheSame()
    {
        var glow = Art.Sprite("fx/glow");
        var art = RasterLibrary.OfAllArt(OffscreenRenderer.CacheFolder);
        var before = art.Of(glow);

        art.MoveOutOfMemory();
        art.Settle();

        Assert.NotSame(before, art.Of(glow));
        Assert.Equal(before.Packed.Span, art.Of(glow).Packed.Span);
    }

    [Fact]
    public void PackedRectanglesStayOnTheirPagesAndApart()
    {
        const int Size = 256;
        var (packer, random, placed) = (
            new ShelfPacker(Size, pages: 2),
            new Random(1),
            new List<(int Page, Rect Area)>()
        );
        for (int i = 0; i < 400; i++)
        {
            var (width, height) = (random.Next(4, 60), random.Next(4, 60));
            if (!packer.TryPlace(width, height, out var place))
                continue;
            var area = new Rect(place.X, place.Y, width, height);
            Assert.True(new Rect(0, 0, Size, Size).Contains(area));
            Assert.DoesNotContain(placed, other => other.Page == place.Page && other.Area.Overlaps(area));
            placed.Add((place.Page, area));
        }
        Assert.InRange(placed.Sum(item => item.Area.Width * item.Area.Height) / (2 * Size * Size), 0.7f, 1);
    }

    private static Raster[] Rasterise(string svg) =>
        new SheetRasteriser(Shading).Rasterise(
            Art.Parse("picture", svg.Contains("data-base") ? Block : svg),
            ArtSource.Load("picture", path => path == "block" ? Block : svg)
        );

    /// <summary>The colour, as 0xRRGGBB, at a point of the block's SVG.</summary>
    private static int ColorAt(Raster raster, int x, int y)
    {
        var pixels = new uint[raster.PaddedWidth * raster.PaddedHeight];
        raster.Unpack(pixels);
        int column = x + 50 - Maths.Round(raster.Area.Min.X * 100) + Raster.Padding;
        int row = y + 50 - Maths.Round((1 - raster.Area.Max.Y) * 100) + Raster.Padding;
        return (int)(
            System.Buffers.Binary.BinaryPrimitives.ReverseEndianness(pixels[row * raster.PaddedWidth + column]) >> 8
        );
    }
}
