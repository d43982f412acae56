namespace Korvan.Game;

/// <summary>Ends Vored's lasers and weapons in play.</summary>
public sealed class _Sc_ResetSatelites : Component
{
    [Unbuilt]
    public void desactivateObjects() { }
}
