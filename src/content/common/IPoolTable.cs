namespace Korvan.Content;

/// <summary>The pools of one content folder. Implementing this is enough: every table is found and registered.</summary>
public interface IPoolTable
{
    void Register(PoolCatalog pools);
}
