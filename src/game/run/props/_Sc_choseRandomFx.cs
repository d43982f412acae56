namespace Korvan.Game;

/// <summary>Shows one of its two children at random.</summary>
public sealed class _Sc_choseRandomFx : Component
{
    private Entity fx01 => Entity[0];

    private Entity fx02 => Entity[1];

    protected override void OnCreated()
    {
        bool first = Rng.Visual.Range(0, 2) == 1;
        (fx01.Active, fx02.Active) = (first, !first);
    }
}
