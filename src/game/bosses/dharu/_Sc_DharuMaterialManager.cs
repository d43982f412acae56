namespace Korvan.Game;

/// <summary>Colours Vored's glowing parts.</summary>
public sealed class _Sc_DharuMaterialManager : Component
{
    [Unbuilt]
    public void setDefaultMaterial() { }
}
