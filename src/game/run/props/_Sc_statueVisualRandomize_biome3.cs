namespace Korvan.Game;

/// <summary>Shows one of a statue's looks, which are the children of its first child's first child.</summary>
public sealed class _Sc_statueVisualRandomize_biome3 : Component
{
    protected override void OnStart()
    {
        var looks = Entity[0][0];
        int shown = Rng.Visual.Range(0, looks.ChildCount);
        for (int i = 0; i < looks.ChildCount; i++)
            looks[i].Active = i == shown;
    }
}
