namespace Korvan.Game;

/// <summary>A tab with a button for each asset of its groups.</summary>
public abstract class CheatItems<T> : CheatPanel
{
    public Template m_ButtonPrefab = null!;

    /// <summary>Each group's assets, and the entity under which their buttons go.</summary>
    public List<(IEnumerable<T> Assets, Entity Root)> Groups = [];

    protected abstract void Init(WeaponButton button, T asset);

    protected override void OnStart()
    {
        foreach (var (assets, root) in Groups)
        foreach (var asset in assets)
            Init(m_ButtonPrefab.Spawn(root).Require<WeaponButton>(), asset);
    }
}
