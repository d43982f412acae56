using Silk.NET.OpenGL;

namespace Korvan.Platform;

/// <summary>Takes a camera's finished picture to the screen through its post effects.</summary>
internal sealed class PostPass(GL gl, Batcher batcher) : IDisposable
{
    /// <summary>As many as post.frag has room for.</summary>
    private const int MostRings = 4;

    /// <summary>The blurred copy has a fixed height, so that the blur looks the same on every screen.</summary>
    private const int BlurHeight = 180;
    private const float BloomPerUnit = 0.085f;
    private const float Gamma = 2.2f;

    /// <summary>The longest smear, as a fraction of the view; a camera that jumps further has cut, not moved.</summary>
    private const float LongestSmear = 0.05f;

    private readonly ShaderProgram shrink = new(gl, "cover.vert", "shrink.frag");
    private readonly ShaderProgram blur = new(gl, "cover.vert", "blur.frag");
    private readonly ShaderProgram plain = new(gl, "cover.vert", "post.frag");
    private readonly ShaderProgram warped = new(gl, "cover.vert", "post.frag", "WARPED");
    private readonly Surface small = new(gl);
    private readonly Surface soft = new(gl);
    private readonly Surface spare = new(gl);
    private int frame;

    public void Apply(CameraPass pass, PostEffects effects, Surface scene, Viewport output)
    {
        bool full = pass.Camera.Quality == RenderQuality.Full;
        float defocus = Math.Clamp(
            (PostEffects.SharpFocus - effects.FocusDistance.Current)
                / (PostEffects.SharpFocus - PostEffects.BlurredFocus),
            0,
            1
        );
        float bloom = full ? MathF.Max(0, effects.Bloom.Current) * BloomPerUnit : 0;

        // Bloom and defocus share one blurred copy: of the highlights, or of everything once focus starts to go.
        gl.Disable(EnableCap.Blend);
        if (defocus > 0 || bloom > 0)
            Soften(scene, output, highlightsOnly: defocus == 0);

        // Drivers compile a shader when it first draws, so the first frame does not leave that to the first hit.
        var program = frame == 0 || (full && IsWarped(pass, effects)) ? warped : plain;
        program.Use();
        if (program == warped)
            SetWarp(pass, effects);
        program.Set("soft", 1);
        program.Set("bloom", defocus > 0 ? 0 : bloom);
        program.Set("defocus", defocus);
        program.Set("balance", BalanceOf(effects));
        program.Set("saturation", effects.Saturation.Current);
        program.Set("vignette", effects.Vignette.Current);
        program.Set("grain", effects.Grain.Current);
        program.Set("seed", (float)(frame++ % 64));

        output.Bind(gl);
        gl.ActiveTexture(TextureUnit.Texture1);
        gl.BindTexture(TextureTarget.Texture2D, soft.Texture);
        gl.ActiveTexture(TextureUnit.Texture0);
        gl.BindTexture(TextureTarget.Texture2D, scene.Texture);
        batcher.Cover();
    }

    public void Dispose()
    {
        foreach (var part in (IDisposable[])[shrink, blur, plain, warped, small, soft, spare])
            part.Dispose();
    }

    private static bool IsWarped(CameraPass pass, PostEffects effects) =>
        effects.Aberration.Current != 0
        || effects.LensDistortion.Current != 0
        || pass.Rings.Count > 0
        || SmearOf(pass, effects) != Vector2.Zero;

    private static Vector2 SmearOf(CameraPass pass, PostEffects effects)
    {
        var motion = pass.Motion / pass.Unlit.View.Size;

        // The smear reaches both ways, and all of it should span one frame's travel.
        return motion.Length() > LongestSmear ? Vector2.Zero : motion / 2 * effects.MotionBlur.Current;
    }

    private static Vector3 BalanceOf(PostEffects effects)
    {
        float warmth = Math.Clamp(effects.WhiteBalance.Current / 100, -1, 1);
        return (Vector3.One + new Vector3(0.08f, -0.04f, -0.22f) * warmth)
            * MathF.Pow(2, effects.Exposure.Current / Gamma);
    }

    private void SetWarp(CameraPass pass, PostEffects effects)
    {
        var view = pass.Unlit.View;
        Span<Vector4> rings = stackalloc Vector4[MostRings];
        Span<Vector4> waves = stackalloc Vector4[MostRings];
        int count = Math.Min(MostRings, pass.Rings.Count);
        for (int i = 0; i < count; i++)
        {
            var ring = pass.Rings[i];
            float width = MathF.Max(ring.WorldRadius * ring.Thickness, 0.01f);
            rings[i] = new Vector4(ring.Entity.Position - view.Min, ring.WorldRadius, 0);
            waves[i] = new Vector4(width, MathF.Min(ring.Strength, width / 2), 0, 0);
        }
        warped.Set("rings", rings);
        warped.Set("waves", waves);
        warped.Set("ringCount", count);
        warped.Set("viewSize", view.Size);
        warped.Set("lens", Math.Clamp(effects.LensDistortion.Current, -1, 1));
        warped.Set("aberration", effects.Aberration.Current);
        warped.Set("smear", SmearOf(pass, effects));
    }

    private void Soften(Surface scene, Viewport output, bool highlightsOnly)
    {
        int width = BlurHeight * output.Width / output.Height;
        var first = small.Sized(width, BlurHeight);
        var texel = Vector2.One / first.Size;

        // A glow has no detail to keep, so each blur can also halve the side that it runs along.
        int thinning = highlightsOnly ? 2 : 1;
        var second = spare.Sized(width / thinning, BlurHeight);
        var third = soft.Sized(width / thinning, BlurHeight / thinning);

        shrink.Use();
        shrink.Set("texel", texel);
        shrink.Set("highlightsOnly", highlightsOnly ? 1f : 0f);
        Copy(scene, first);
        blur.Use();
        blur.Set("stride", texel * Vector2.UnitX);
        Copy(small, second);
        blur.Set("stride", texel * Maths.Up);
        Copy(spare, third);
    }

    private void Copy(Surface from, Viewport to)
    {
        to.Bind(gl);
        gl.BindTexture(TextureTarget.Texture2D, from.Texture);
        batcher.Cover();
    }
}
