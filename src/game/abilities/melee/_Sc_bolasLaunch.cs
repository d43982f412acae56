/*
 * Places a bolas at the spawn point, gives it the tuning and a direction, and sets it flying,
 * spending a use per launch.
 */
namespace Korvan.Game;

/// <summary>Throws a bolas. The farther its spawn point lies from the launch object, the faster it flies.</summary>
public sealed class _Sc_bolasLaunch : Component
{
    public Entity bolasSpawnPoint = null!;

    public float damageBolas;
    public float moveSpeedBolas;
    public float moveTimeBolas;
    public float rotSpeedBolas;
    public float rotTimeBolas;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        instantiate();
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }

    private void instantiate()
    {
        if (Effects.Place<_Sc_Bolas>(EffectTags.BolasPrefab, bolasSpawnPoint.Position) is not { } bolas)
            return;
        // Has to precede Activation, since the flight starts there with these values. The last
        // argument is the raw offset, so a spawn point at the launch's own position would give no
        // movement.
        bolas.setStats(
            damageBolas,
            moveSpeedBolas,
            moveTimeBolas,
            rotSpeedBolas,
            rotTimeBolas,
            bolasSpawnPoint.Position - Position
        );
        bolas.Activation();
    }
}
