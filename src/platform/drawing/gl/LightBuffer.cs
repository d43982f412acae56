using Silk.NET.OpenGL;

namespace Korvan.Platform;

/// <summary>A camera's lights, added to its ambient colour in a small picture.</summary>
/// <remarks>
/// The picture is read from a copy. Before a software driver reads a texture that was drawn into, it finishes all
/// that is queued: that would be the whole ground, which should be shaded while the sprites are batched.
/// </remarks>
internal sealed class LightBuffer(GL gl, Batcher batcher) : IDisposable
{
    private readonly Surface drawn = new(gl);
    private readonly Surface copy = new(gl);

    public uint Texture => copy.Texture;

    /// <summary>Draws the lights of a pass that will fill the given viewport.</summary>
    public void Fill(CameraPass pass, Viewport viewport)
    {
        int coarseness = pass.Camera.Quality == RenderQuality.Full ? 3 : 6;
        var (width, height) = (viewport.Width / coarseness, viewport.Height / coarseness);
        copy.Sized(width, height);
        var buffer = drawn.Sized(width, height);
        buffer.Clear(gl, pass.Ambient with { A = 1 });
        batcher.Draw(pass.Lights, buffer);

        gl.BindTexture(TextureTarget.Texture2D, copy.Texture);
        gl.CopyTexSubImage2D(TextureTarget.Texture2D, 0, 0, 0, 0, 0, (uint)buffer.Width, (uint)buffer.Height);
    }

    public void Dispose()
    {
        drawn.Dispose();
        copy.Dispose();
    }
}
