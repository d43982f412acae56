namespace Korvan.Game;

/// <summary>Raises the camera picture that an image shows to 4K, for large televisions.</summary>
public sealed class ParticlesRenderTextureConsolesOptimization : Component
{
    private const int Width = 3840;
    private const int Height = 2160;

    public Camera source = null!;

    protected override void OnCreated() => Require<Image>().Sprite = source.Target = new RenderTarget(Width, Height);
}
