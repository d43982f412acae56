namespace Korvan.Game;

/// <summary>A zone that remembers the energy packs and enemy bodies in it, to remove them at a reset.</summary>
public sealed class _Sc_poolTodestroy : Component
{
    private readonly List<Entity> objectTodestroyOndeath = [];

    public void clearCurrentList()
    {
        foreach (var leftover in objectTodestroyOndeath)
            if (leftover != null)
                leftover.Destroy();
        objectTodestroyOndeath.Clear();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Parent is not { } owner)
            return;
        if (other.Entity.Tag == Tags.Pickup && other.Get<_Sc_energiePack>() != null)
            objectTodestroyOndeath.Add(owner);
        if (other.Entity.Layer == Layers.EnnemyWallBlocker && owner.Get<_Sc_CharaHealthOpti>() is { isObject: false })
            objectTodestroyOndeath.Add(owner[EnemyLayout.Skeleton]);
    }
}
