namespace Korvan.Game;

/// <summary>Copies of one template. An inactive copy is free, and a copy comes back by deactivating itself.</summary>
public abstract class Pooler : Component
{
    public required Template pooledObject;
    public readonly List<Entity> pooledObjects = [];

    private Vector2 authoredScale;

    /// <summary>A copy as its last user left it, or null when the pool has none to give.</summary>
    public abstract Entity? GetPooledObject();

    /// <summary>A copy that is not yet activated, freed from the parent that its last user gave it.</summary>
    public Entity? Take()
    {
        var copy = GetPooledObject();
        if (copy?.Parent is not null)
        {
            copy.SetParent(null, keepWorldPose: false);
            copy.LocalScale = authoredScale;
        }
        return copy;
    }

    /// <summary>Takes a copy, places it and activates it. Without an angle it keeps the one it has.</summary>
    public Entity? Place(Vector2 position, float? angle = null, Entity? parent = null)
    {
        if (Take() is not { } copy)
            return null;
        copy.Place(position, angle ?? copy.Angle);
        copy.SetParent(parent);
        copy.Active = true;
        return copy;
    }

    /// <summary>The first free copy. A destroyed one is replaced on the way.</summary>
    protected Entity? FirstFree()
    {
        for (int i = 0; i < pooledObjects.Count; i++)
        {
            if (pooledObjects[i].IsDoomed)
                return pooledObjects[i] = MakeCopy();
            if (!pooledObjects[i].Active && TryClaim(pooledObjects[i]))
                return pooledObjects[i];
        }
        return null;
    }

    protected virtual bool TryClaim(Entity inactiveCopy) => true;

    protected Entity Grow()
    {
        var copy = MakeCopy();
        pooledObjects.Add(copy);
        return copy;
    }

    // Made active, so that its created hooks have run by the time a user writes into it.
    private Entity MakeCopy()
    {
        var copy = pooledObject.Build();
        authoredScale = copy.LocalScale;
        Scene.Add(copy).Active = false;
        return copy;
    }
}
