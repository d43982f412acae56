namespace Korvan.Game;

/// <summary>The shots that are lingering in their last effort, of which there may be only so many.</summary>
public sealed class _Sc_LastEffortList : Singleton<_Sc_LastEffortList>
{
    public readonly List<_Sc_pistolBullet> lastEffortBullets = [];
    public int cap = 100;

    public bool HasRoom => lastEffortBullets.Count < cap;

    public void updateList(bool add, _Sc_pistolBullet bullet) => lastEffortBullets.SetListed(bullet, add);
}
