namespace Korvan.Tests;

/// <summary>Notes what could hurt the player, and would name no enemy for it.</summary>
internal sealed class Blameless
{
    public Blameless(Host host) =>
        host.Ticked += () =>
            Found.UnionWith(
                Scene
                    .All<Collider>()
                    .Where(collider =>
                        collider.IsRunning
                        && (
                            collider.Get<IEnemyHazard>() is { Attacker: null }
                            || collider.Get<_Sc_bulletTriggerEnemy>() is { bullet._sc_enemyHealth: null }
                        )
                    )
                    .Select(collider => collider.Entity.Path)
            );

    public HashSet<string> Found { get; } = [];
}
