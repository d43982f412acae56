namespace Korvan.Game;

/// <summary>Links the fragments of a split shot with chains, each to the next.</summary>
public sealed class _Sc_FragmentaionChain : Singleton<_Sc_FragmentaionChain>
{
    private const float Delay = 0.05f;

    public void callFragChain(IReadOnlyList<Entity?> bulletList) => RunAfter(Delay, () => Link(bulletList));

    private static void Link(IReadOnlyList<Entity?> fragments)
    {
        Log.Info("ChainFrag_ chainReceived");
        for (int i = 1; i < fragments.Count; i++)
        {
            if (fragments[i - 1] is not { Active: true } from || fragments[i] is not { Active: true } to)
                continue;
            if (App.IsDeveloper)
                Log.Info($"ChainFrag_ Set{i}");
            from.Require<_Sc_pistolBullet>().ChainBullet(manualChain: true, to);
        }
    }
}
