namespace Korvan.Game;

/// <summary>Shows or hides a figure.</summary>
public sealed class BDT_SetMesh : AiAction
{
    public bool active = true;
    public Renderer? _mesh;

    protected override void Act() => _mesh?.Enabled = active;
}
