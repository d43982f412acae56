namespace Korvan.Game;

/// <summary>Links the fragments of a split shot with chains, each to the next.</summary>
public sealed class _Sc_FragmentaionChain : Singleton<_Sc_FragmentaionChain>
{
    private const float Delay = 0.05f;

    public void callFragChain(IReadOnlyList<Entity?> bulletList) => RunAfter(Delay, () => Link(bulletList));

    private static void Link(IReadOnlyList<Entity?> fragments)
    {
        for (int i = 1; i < fragments.Count; i++)
            if (fragments[i - 1] is { Active: true } from && fragments[i] is { Active: true } to)
                from.Require<_Sc_pistolBullet>().ChainBullet(true, to);
    }
}
