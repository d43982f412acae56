using Silk.NET.OpenGL;

namespace Korvan.Platform;

/// <summary>Somewhere to draw: a framebuffer (0 is the window) and its size in pixels.</summary>
internal readonly record struct Viewport(uint Framebuffer, int Width, int Height)
{
    public Vector2 Size => new(Width, Height);

    public void Bind(GL gl)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, Framebuffer);
        gl.Viewport(0, 0, (uint)Width, (uint)Height);
    }

    /// <summary>Binds it and fills it with a colour.</summary>
    public void Clear(GL gl, Color color)
    {
        Bind(gl);
        gl.ClearColor(color.R * color.A, color.G * color.A, color.B * color.A, color.A);
        gl.Clear(ClearBufferMask.ColorBufferBit);
    }
}
