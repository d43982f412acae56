namespace Korvan.Game;

/// <summary>Says whether this launch may use the debug tools.</summary>
public sealed class _Sc_DebugBuild : Singleton<_Sc_DebugBuild>
{
    public bool canUseDebugs;
}
