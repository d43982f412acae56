namespace Korvan.Game;

/// <summary>A turret that Akrux places.</summary>
public sealed class _Sc_ArkruxTurret : Component
{
    [Unbuilt]
    public void ManualStart(_Sc_BossSateliteLists newBossSatelite) { }

    [Unbuilt]
    public void cancelTurret() { }
}
