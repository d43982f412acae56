namespace Korvan.Game;

/// <summary>Starts its first child on one of three variations.</summary>
public sealed class _Sc_randomAnimation : Component
{
    private const int Variations = 3;

    protected override void OnStart() =>
        Entity[0].Require<Animator>().SetInt("animState", Rng.Visual.Range(0, Variations));
}
