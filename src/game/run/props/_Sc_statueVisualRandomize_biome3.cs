namespace Korvan.Game;

/// <summary>Shows one of a statue's looks, which are the children of its first child's first child.</summary>
public sealed class _Sc_statueVisualRandomize_biome3 : Component
{
    protected override void OnStart()
    {
        var visualList = Entity[0][0].Children;
        int shown = Rng.Visual.Range(0, visualList.Length);
        for (int i = 0; i < visualList.Length; i++)
            visualList[i].Active = i == shown;
    }
}
