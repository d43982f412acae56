namespace Korvan.Game;

/// <summary>Keeps the shots of a volley, and links them into a ring around the shooter.</summary>
public sealed class _Sc_StoredEnemyProjToLink : Component
{
    private const int SmallestRing = 3;

    private readonly List<Entity> bufferList = [];

    public void addProj(bool add, Entity newProj)
    {
        if (add && !bufferList.Contains(newProj))
            bufferList.Add(newProj);
    }

    public void setList()
    {
        var bulletsToChain = bufferList.OrderBy(shot => Maths.WrapAngle((shot.Position - Position).Angle())).ToList();
        bufferList.Clear();
        if (bulletsToChain.Count < SmallestRing)
            return;
        for (int i = 0; i < bulletsToChain.Count; i++)
            bulletsToChain[i]
                .Require<_Sc_pistolBullet>()
                .ChainBullet(manualChain: true, bulletsToChain[(i + 1) % bulletsToChain.Count]);
    }

    // The shots of one life must not join a ring of the next.
    protected override void OnDeactivated() => bufferList.Clear();
}
