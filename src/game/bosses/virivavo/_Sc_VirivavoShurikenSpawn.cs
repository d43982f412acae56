namespace Korvan.Game;

/// <summary>Gathers and throws Virivavo's shurikens.</summary>
public sealed class _Sc_VirivavoShurikenSpawn : Component
{
    [Unbuilt]
    public void manualStart(_Sc_CharaHealthOpti chara, Entity? targetSent) { }

    [Unbuilt]
    public void shootShuriken(Entity? target) { }
}
