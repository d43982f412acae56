using Silk.NET.OpenGL;
using SkiaSharp;

namespace Korvan.Platform;

/// <summary>Draws the running world with OpenGL 3.3. The context must be current for every call.</summary>
public sealed class GameRenderer : IDisposable
{
    private readonly GL gl;
    private readonly Picture picture = new();
    private readonly DrawList veil = new();
    private readonly GlyphLibrary glyphs = new();
    private readonly Atlas atlas;
    private readonly TargetSurfaces targets;
    private readonly Batcher batcher;
    private readonly PostPass post;
    private readonly ShaderProgram copy;
    private readonly Surface scene;
    private readonly LightBuffer lights;
    private readonly LightBuffer targetLights;

    /// <param name="atlasPages">Each takes 22 MB. The usual number holds most of what a biome shows.</param>
    public GameRenderer(GL gl, RasterLibrary art, int atlasPages = 5)
    {
        this.gl = gl;
        atlas = new Atlas(gl, art, glyphs, atlasPages);
        targets = new TargetSurfaces(gl);
        batcher = new Batcher(gl, atlas, targets);
        post = new PostPass(gl, batcher);
        copy = new ShaderProgram(gl, "cover.vert", "copy.frag");
        scene = new Surface(gl);
        (lights, targetLights) = (new LightBuffer(gl, batcher), new LightBuffer(gl, batcher));
        Fonts.CanShow = Typefaces.CanShow;
    }

    /// <summary>How many draw calls the last frame took.</summary>
    public int DrawCalls => batcher.DrawCalls;

    /// <summary>How many glyphs had to be rasterised in the middle of a frame so far.</summary>
    public int LateGlyphs => glyphs.Late;

    /// <summary>Starts on the glyphs that the game expects to show, unless they are there for this language and screen.</summary>
    public void PrepareGlyphs() => glyphs.PrepareAhead();

    /// <summary>Returns when those glyphs are ready.</summary>
    public void FinishGlyphs() => glyphs.Finish();

    /// <summary>Drops the art of the place left behind.</summary>
    public void Settle() => atlas.Reset();

    /// <summary>Draws the world as it stands into the window, whose size in pixels is given.</summary>
    public void Render(int width, int height)
    {
        if (width > 0 && height > 0)
            Render(new Viewport(0, width, height));
    }

    /// <summary>Draws a picture that was composed earlier into the window.</summary>
    public void Render(Picture composed, int width, int height) => Draw(composed, new Viewport(0, width, height));

    /// <summary>Draws the world as it stands into a new bitmap.</summary>
    public unsafe SKBitmap Capture(int width, int height)
    {
        using var surface = new Surface(gl);
        Render(surface.Sized(width, height));
        var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        for (int y = 0; y < height; y++)
            gl.ReadPixels(
                0,
                height - 1 - y,
                (uint)width,
                1,
                PixelFormat.Rgba,
                PixelType.UnsignedByte,
                (void*)bitmap.GetAddress(0, y)
            );
        return bitmap;
    }

    public void Dispose()
    {
        glyphs.Dispose();
        Fonts.CanShow = null;
        foreach (var part in (IDisposable[])[scene, lights, targetLights, copy, post, batcher, targets, atlas])
            part.Dispose();
    }

    private void Render(Viewport output)
    {
        picture.ComposeGround();
        Draw(picture, output);
    }

    private void Draw(Picture composed, Viewport output)
    {
        atlas.NextFrame();
        targets.NextFrame();
        batcher.DrawCalls = 0;

        output.Clear(gl, new Color(0, 0, 0, 1));
        foreach (var pass in composed.Passes)
        {
            if (pass.Camera.Target is { } target)
                DrawAfresh(composed, pass, targets.ViewportOf(target));
            else if (pass.Post is { } effects)
            {
                DrawAfresh(composed, pass, scene.Sized(output.Width, output.Height));
                post.Apply(pass, effects, scene, output);
            }
            else if (pass.Camera.Background.A >= 1)
                DrawAfresh(composed, pass, output);
            else
                DrawOver(composed, pass, output);
        }
        composed.Complete();
        batcher.Draw(composed.Overlay, output);
    }

    private void DrawAfresh(Picture composed, CameraPass pass, Viewport viewport)
    {
        var lighting = DrawLights(pass, viewport);
        viewport.Clear(gl, pass.Camera.Background);
        Draw(composed, pass, lighting, viewport);
    }

    private void DrawOver(Picture composed, CameraPass pass, Viewport viewport)
    {
        var lighting = DrawLights(pass, viewport);
        veil.Reset(pass.Unlit.View);
        veil.Fill(veil.View, pass.Camera.Background);
        batcher.Draw(veil, viewport);
        Draw(composed, pass, lighting, viewport);
    }

    /// <summary>The driver is set to work on the ground at once, so that it is busy while the rest is composed and batched.</summary>
    private void Draw(Picture composed, CameraPass pass, LightBuffer? lighting, Viewport viewport)
    {
        batcher.Draw(pass.Lit, viewport);
        if (lighting != null)
            Illuminate(lighting);
        gl.Flush();
        composed.Complete();
        batcher.Draw(pass.Unlit, viewport);
    }

    /// <summary>Fills the light buffer, if the pass needs one.</summary>
    private LightBuffer? DrawLights(CameraPass pass, Viewport viewport)
    {
        if (!pass.NeedsLighting)
            return null;
        var buffer = pass.Camera.Target == null ? lights : targetLights;
        buffer.Fill(pass, viewport);
        return buffer;
    }

    private void Illuminate(LightBuffer lighting)
    {
        // Each times the other, added up: the buffer multiplies at twice its value, so it can brighten as well.
        gl.BlendFuncSeparate(BlendingFactor.DstColor, BlendingFactor.SrcColor, BlendingFactor.Zero, BlendingFactor.One);
        gl.BindTexture(TextureTarget.Texture2D, lighting.Texture);
        copy.Use();
        batcher.Cover();
    }
}
