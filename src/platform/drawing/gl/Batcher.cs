using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Korvan.Platform;

/// <summary>Draws a list in as few calls as it can: only a clip, a backdrop, halos or a render target's picture end a batch.</summary>
internal sealed unsafe class Batcher : IDisposable
{
    private const int MostQuads = 8192;

    /// <summary>As a share of the view.</summary>
    private const float SmallestBackdrop = 0.04f;

    private readonly GL gl;
    private readonly Atlas atlas;
    private readonly TargetSurfaces targets;
    private readonly ShaderProgram atlasProgram;
    private readonly ShaderProgram targetProgram;
    private readonly ShaderProgram haloProgram;
    private readonly Vertex[] vertices = new Vertex[MostQuads * 4];
    private readonly uint vertexArray;
    private readonly uint vertexBuffer;
    private readonly uint indexBuffer;
    private int count;

    private ShaderProgram program;

    /// <summary>The texture of the render target being shown, if one is.</summary>
    private uint shownTarget;
    private Vector2 viewCentre;
    private Vector2 viewScale;

    public Batcher(GL gl, Atlas atlas, TargetSurfaces targets)
    {
        (this.gl, this.atlas, this.targets) = (gl, atlas, targets);
        atlas.Emptying += Flush;
        program = atlasProgram = new ShaderProgram(gl, "sprite.vert", "sprite.frag", "ATLAS");
        targetProgram = new ShaderProgram(gl, "sprite.vert", "sprite.frag");
        haloProgram = new ShaderProgram(gl, "sprite.vert", "halo.frag");

        gl.BindVertexArray(vertexArray = gl.GenVertexArray());
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertexBuffer = gl.GenBuffer());
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indexBuffer = gl.GenBuffer());
        int[] quadIndices = [0, 1, 2, 0, 2, 3];
        ushort[] indices =
        [
            .. Enumerable.Range(0, MostQuads * 6).Select(i => (ushort)(i / 6 * 4 + quadIndices[i % 6])),
        ];
        gl.BufferData<ushort>(BufferTargetARB.ElementArrayBuffer, indices, BufferUsageARB.StaticDraw);

        uint attribute = 0;
        int offset = 0;
        foreach (int floats in Vertex.Layout)
        {
            gl.EnableVertexAttribArray(attribute);
            gl.VertexAttribPointer(
                attribute++,
                floats,
                VertexAttribPointerType.Float,
                normalized: false,
                (uint)sizeof(Vertex),
                (void*)offset
            );
            offset += floats * sizeof(float);
        }
    }

    /// <summary>The calls made since this was last set to zero.</summary>
    public int DrawCalls { get; set; }

    /// <summary>Draws the list so that its view fills the viewport.</summary>
    public void Draw(DrawList list, Viewport viewport)
    {
        viewport.Bind(gl);
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        (viewCentre, viewScale) = (list.View.Centre, new Vector2(2) / list.View.Size);
        var pixelsPerUnit = viewport.Size / list.View.Size;

        int clip = DrawList.NoClip;
        foreach (ref readonly var quad in list.Quads)
        {
            if (quad.Clip != clip)
            {
                Flush();
                SetClip(list, clip = quad.Clip, pixelsPerUnit);
            }
            if (clip == DrawList.NoClip && IsBackdrop(quad, list.View))
                Clear(quad, list.View, pixelsPerUnit);
            else if (quad.Sprite is { } sprite)
                AddSprite(quad, sprite);
            else
                AddGlyph(quad, pixelsPerUnit.X);
        }
        Flush();
        gl.Disable(EnableCap.ScissorTest);
    }

    /// <summary>Covers the bound viewport with the program in use, whose vertex shader makes its own triangle.</summary>
    public void Cover()
    {
        gl.BindVertexArray(vertexArray);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        DrawCalls++;
    }

    public void Dispose()
    {
        atlasProgram.Dispose();
        targetProgram.Dispose();
        haloProgram.Dispose();
        gl.DeleteBuffer(vertexBuffer);
        gl.DeleteBuffer(indexBuffer);
        gl.DeleteVertexArray(vertexArray);
    }

    private void SetClip(DrawList list, int clip, Vector2 pixelsPerUnit)
    {
        if (clip == DrawList.NoClip)
        {
            gl.Disable(EnableCap.ScissorTest);
            return;
        }
        Scissor(list.Clips[clip], list.View, pixelsPerUnit);
    }

    private void Scissor(Rect area, Rect view, Vector2 pixelsPerUnit)
    {
        var min = Vector2.Round((area.Min - view.Min) * pixelsPerUnit);
        var size = Vector2.Max(Vector2.Zero, Vector2.Round((area.Max - view.Min) * pixelsPerUnit) - min);
        gl.Enable(EnableCap.ScissorTest);
        gl.Scissor((int)min.X, (int)min.Y, (uint)size.X, (uint)size.Y);
    }

    /// <summary>Whether a quad is an upright patch of one solid colour over a fair part of the view, such as the ground under a floor or the rock behind a wall.</summary>
    private static bool IsBackdrop(in DrawQuad quad, in Rect view)
    {
        if (quad.Sprite != Art.White || quad.Blend != Blend.Normal || quad.Flash.A != 0)
            return false;
        var (a, b, c, d) = quad.Points;
        var seen = Vector2.Max(Vector2.Zero, Vector2.Min(c, view.Max) - Vector2.Max(a, view.Min)) / view.Size;
        return seen.X * seen.Y >= SmallestBackdrop
            && (b, d) == (new Vector2(c.X, a.Y), new Vector2(a.X, c.Y))
            && quad.Colors.BottomLeft.A >= 1
            && quad.Colors == new Corners<Color>(quad.Colors.BottomLeft);
    }

    /// <summary>Clearing costs far less than shading, above all without a graphics card.</summary>
    private void Clear(in DrawQuad backdrop, Rect view, Vector2 pixelsPerUnit)
    {
        Flush();
        var (area, color) = (
            new Rect(backdrop.Points.BottomLeft, backdrop.Points.TopRight),
            backdrop.Colors.BottomLeft
        );
        Scissor(area, view, pixelsPerUnit);
        gl.ClearColor(color.R, color.G, color.B, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        gl.Disable(EnableCap.ScissorTest);
    }

    private void AddGlyph(in DrawQuad quad, float pixelsPerUnit)
    {
        float em = Vector2.Distance(quad.Points.BottomLeft, quad.Points.BottomRight) * pixelsPerUnit;
        var slot = atlas.SlotOf(GlyphKey.For(quad.Glyph, em));
        Use(atlasProgram);
        Add(quad, slot, slot.Area.Min, slot.Area.Max, DrawList.Whole);
    }

    private void AddSprite(in DrawQuad quad, Sprite sprite)
    {
        var slot = AtlasSlot.WholeTexture;
        if (sprite is RenderTarget target)
        {
            if (targets.Find(target) is not { } surface)
                return;
            Use(targetProgram, surface.Texture);
        }
        else if (sprite == Art.Halo)
            Use(haloProgram);
        else
        {
            slot = atlas.SlotOf(sprite);
            Use(atlasProgram);
        }

        // Only the trimmed area has pixels, so the quad shrinks to it. A mirrored uv has its ends the other way round.
        var (from, to) = (quad.Uv.Min, quad.Uv.Max);
        Add(
            quad,
            slot,
            Vector2.Max(Vector2.Min(from, to), slot.Area.Min),
            Vector2.Min(Vector2.Max(from, to), slot.Area.Max),
            quad.Uv
        );
    }

    private void Use(ShaderProgram wanted, uint target = 0)
    {
        if (wanted == program && target == shownTarget)
            return;
        Flush();
        (program, shownTarget) = (wanted, target);
    }

    /// <summary>Adds the piece from min to max of a picture, given that the quad's points are the corners of its piece uv.</summary>
    private void Add(in DrawQuad quad, AtlasSlot slot, Vector2 min, Vector2 max, in Rect uv)
    {
        if (min.X >= max.X || min.Y >= max.Y)
            return;
        if (count == MostQuads)
            Flush();

        var (from, to) = ((min - uv.Min) / uv.Size, (max - uv.Min) / uv.Size);
        var corners = vertices.AsSpan(count++ * 4, 4);
        corners[0] = VertexAt(quad, slot, from, min);
        corners[1] = VertexAt(quad, slot, new(to.X, from.Y), new(max.X, min.Y));
        corners[2] = VertexAt(quad, slot, to, max);
        corners[3] = VertexAt(quad, slot, new(from.X, to.Y), new(min.X, max.Y));
    }

    private Vertex VertexAt(in DrawQuad quad, AtlasSlot slot, Vector2 place, Vector2 uv)
    {
        // Dungeons lie far from the origin: blend only after moving to the view, or neighbouring tiles round apart.
        var (a, b, c, d) = quad.Points;
        var point = Vector2.Lerp(
            Vector2.Lerp(a - viewCentre, b - viewCentre, place.X),
            Vector2.Lerp(d - viewCentre, c - viewCentre, place.X),
            place.Y
        );

        var colors = quad.Colors;
        var tint = Vector4.Max(
            Vector4.Zero,
            Vector4.Lerp(
                Vector4.Lerp(Channels(colors.BottomLeft), Channels(colors.BottomRight), place.X),
                Vector4.Lerp(Channels(colors.TopLeft), Channels(colors.TopRight), place.X),
                place.Y
            )
        );
        bool additive = quad.Blend == Blend.Additive;
        float alpha = additive ? tint.W : MathF.Min(tint.W, 1);
        return new Vertex(
            point * viewScale,
            new Vector3(slot.Origin + uv * slot.Span, slot.Page),
            new Vector4(tint.AsVector3() * (alpha * (1 - quad.Flash.A)), additive ? 0 : alpha),
            Channels(quad.Flash).AsVector3() * (alpha * quad.Flash.A)
        );
    }

    private static Vector4 Channels(Color color) => new(color.R, color.G, color.B, color.A);

    private void Flush()
    {
        if (count == 0)
            return;

        program.Use();
        if (shownTarget == 0)
            gl.BindTexture(TextureTarget.Texture2DArray, atlas.Texture);
        else
            gl.BindTexture(TextureTarget.Texture2D, shownTarget);
        gl.BindVertexArray(vertexArray);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertexBuffer);
        gl.BufferData<Vertex>(BufferTargetARB.ArrayBuffer, vertices.AsSpan(0, count * 4), BufferUsageARB.StreamDraw);
        gl.DrawElements(PrimitiveType.Triangles, (uint)count * 6, DrawElementsType.UnsignedShort, indices: null);
        count = 0;
        DrawCalls++;
    }

    /// <summary>Colours are premultiplied, so an additive quad is simply one whose alpha is zero.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private readonly record struct Vertex(Vector2 Position, Vector3 Texel, Vector4 Tint, Vector3 Flash)
    {
        public static ReadOnlySpan<int> Layout => [2, 3, 4, 3];
    }
}
