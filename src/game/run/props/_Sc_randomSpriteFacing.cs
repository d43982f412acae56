namespace Korvan.Game;

/// <summary>Mirrors its object one time in two.</summary>
public sealed class _Sc_randomSpriteFacing : Component
{
    protected override void OnStart() =>
        CallLater(0.1f, () => Entity.LocalScale *= new Vector2(Rng.Visual.Range(0, 2) == 1 ? -1 : 1, 1));
}
