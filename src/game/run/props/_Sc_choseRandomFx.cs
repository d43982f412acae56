namespace Korvan.Game;

/// <summary>Shows one of its two children at random.</summary>
public sealed class _Sc_choseRandomFx : Component
{
    protected override void OnCreated()
    {
        bool first = Rng.Visual.Range(0, 2) == 1;
        (Entity[0].Active, Entity[1].Active) = (first, !first);
    }
}
