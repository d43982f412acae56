namespace Korvan.Game;

/// <summary>The pool of one kind of enemy, without a limit. A reused enemy is claimed; a new one is not.</summary>
public sealed class _Sc_enemyPooler : Pooler
{
    public override Entity GetPooledObject() => FirstFree() ?? Grow();

    protected override bool TryClaim(Entity inactiveCopy)
    {
        var health = inactiveCopy.Require<_Sc_CharaHealthOpti>();
        if (health.pickedByRoom)
            return false;
        health.pickedByRoom = true;
        return true;
    }
}
