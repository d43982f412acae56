/*
 * Fights in one run, starts another and checks through weak references that the garbage collector
 * has freed the first scene's root entities, apart from those that survive loads.
 */
using System.Runtime.CompilerServices;

namespace Korvan.Tests;

/// <summary>What a scene leaves behind in memory.</summary>
public sealed class LastingTests
{
    [Fact]
    public void ASceneThatWasFoughtInIsFreedWhenItIsLeft()
    {
        using var host = new Host();
        var left = FightAndWatch(host);
        host.StartRun();
        host.Seconds(1);

        GC.Collect();
        // Target is null for a freed entity and OfType drops nulls, so a failure lists just the
        // names still held.
        Assert.Empty(left.Select(watched => watched.Target).OfType<Entity>().Select(entity => entity.Name).Distinct());
    }

    // Not inlined, so that no local variable outlives it.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static List<WeakReference> FightAndWatch(Host host)
    {
        host.Input.Press("Attack");
        EnemyScenarios.Fight(host, biome: 0);
        return [.. Scene.Roots.ToArray().Where(root => !root.SurvivesLoads).Select(root => new WeakReference(root))];
    }
}
