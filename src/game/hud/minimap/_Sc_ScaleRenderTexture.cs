namespace Korvan.Game;

/// <summary>Widens the view of a camera that draws into a texture, in proportion to the screen's width.</summary>
public sealed class _Sc_ScaleRenderTexture : Component
{
    public float baseWidth = 1920;

    protected override void OnCreated()
    {
        float multiplicateur = Screen.Width / baseWidth;
        Require<Camera>().Size *= multiplicateur;
    }
}
