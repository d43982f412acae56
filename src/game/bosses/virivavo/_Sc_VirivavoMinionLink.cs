namespace Korvan.Game;

/// <summary>Links Virivavo to the minions of its room.</summary>
public sealed class _Sc_VirivavoMinionLink : Component
{
    [Unbuilt]
    public void createLinks(List<_Sc_CharaHealthOpti> minions) { }
}
