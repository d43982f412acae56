/*
 * Pairs a framebuffer with a colour texture, so that one pass can draw what a later one samples.
 * The texture has no storage until Sized is called, and Sized returns the viewport to bind for
 * drawing.
 */
using Silk.NET.OpenGL;

namespace Korvan.Platform;

/// <summary>A texture that can be drawn into.</summary>
internal sealed unsafe class Surface(GL gl) : IDisposable
{
    private readonly uint framebuffer = gl.GenFramebuffer();
    private Viewport viewport;

    public uint Texture { get; } = gl.GenTexture();

    /// <summary>Gives the surface this size, losing its contents if it had another.</summary>
    public Viewport Sized(int width, int height)
    {
        // A caller that divides a tiny window can ask for 0, as 2 / 3 does, so each side is at
        // least 1.
        var wanted = new Viewport(framebuffer, Math.Max(1, width), Math.Max(1, height));
        // The viewport starts with no size, so the first call always allocates.
        if (wanted == viewport)
            return viewport;

        const TextureTarget Target = TextureTarget.Texture2D;
        gl.BindTexture(Target, Texture);
        gl.TexImage2D(
            Target,
            0,
            InternalFormat.Rgba8,
            (uint)wanted.Width,
            (uint)wanted.Height,
            0,
            PixelFormat.Rgba,
            PixelType.UnsignedByte,
            pixels: null
        );
        // GL's default filter expects mipmaps; with level 0 alone the texture would be incomplete
        // and could not be sampled.
        gl.TexParameter(Target, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
        gl.TexParameter(Target, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(Target, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
        // A resize leaves this framebuffer bound and an unchanged size does not, so callers bind
        // the returned viewport themselves.
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, framebuffer);
        gl.FramebufferTexture2D(
            FramebufferTarget.Framebuffer,
            FramebufferAttachment.ColorAttachment0,
            Target,
            Texture,
            0
        );
        return viewport = wanted;
    }

    public void Dispose()
    {
        gl.DeleteFramebuffer(framebuffer);
        gl.DeleteTexture(Texture);
    }
}
