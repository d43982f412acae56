namespace Korvan.Engine;

/// <summary>
/// One running game: its scene, clock and services. A process holds one at a time, and the engine's static
/// facades all speak to it.
/// </summary>
public sealed class World : IDisposable
{
    private static World? current;
    private static int serviceKinds;

    private Service?[] servicesByKind = [];

    // Replaced rather than changed, since a service may first be asked for inside another's hook.
    private Service[] services = [];

    /// <param name="dataFolder">Where saves and preferences go.</param>
    /// <param name="seed">With the input, this decides the whole run.</param>
    public World(string dataFolder, int seed)
    {
        if (current != null)
            throw new InvalidOperationException("Another world is still open");
        current = this;
        DataFolder = dataFolder;
        RulesRandom = new(seed);
        VisualRandom = new(~seed);
    }

    public static World Current => current ?? throw new InvalidOperationException("No world is open");

    public static bool IsOpen => current != null;

    internal string DataFolder { get; }

    internal RandomSource RulesRandom { get; }

    internal RandomSource VisualRandom { get; }

    internal Clock Clock { get; } = new();

    internal SceneGraph Graph { get; } = new();

    internal HookRunner Hooks { get; } = new();

    internal Scheduler Sequences { get; } = new(static owner => owner.SequenceEpoch);

    internal Scheduler Calls { get; } = new(static owner => owner.CallEpoch);

    /// <summary>The current world's service of a kind, made on first use.</summary>
    public static T Service<T>()
        where T : Service, new()
    {
        var (world, kind) = (Current, Kind<T>.Index);
        return (T)(
            (kind < world.servicesByKind.Length ? world.servicesByKind[kind] : null) ?? world.Install(kind, new T())
        );
    }

    /// <summary>Runs one frame of logic.</summary>
    public void Tick(float realSeconds)
    {
        Clock.BeginFrame(realSeconds);
        RunServices(static service => service.BeginFrame());
        while (Clock.BeginStep())
        {
            Hooks.Run(Hook.Step);
            Hooks.RunStarts();
            RunServices(static service => service.Step());
        }
        RunServices(static service => service.AfterSteps());
        Hooks.Run(Hook.Frame);
        Sequences.Resume();
        Calls.Resume();
        RunServices(static service => service.AfterSequences());
        Hooks.Run(Hook.Animate);
        Hooks.Run(Hook.LateFrame);
        Hooks.Run(Hook.Pose);
        Graph.DestroyDoomed();
        RunServices(static service => service.EndFrame());
    }

    /// <summary>Quits the game: the quit hooks run, then everything is destroyed.</summary>
    public void Dispose()
    {
        if (current != this)
            return;
        Broadcast(Hook.AppQuit);
        Graph.Clear(keepSurvivors: false);
        RunServices(static service => service.Close());
        current = null;
    }

    internal void Broadcast(Hook hook)
    {
        foreach (var root in Graph.Roots.ToArray())
            root.NotifyTree(hook);
    }

    private Service Install(int kind, Service service)
    {
        Array.Resize(ref servicesByKind, serviceKinds);
        services = [.. services.Append(service).OrderBy(s => s.Order).ThenBy(s => s.GetType().FullName)];
        return servicesByKind[kind] = service;
    }

    private void RunServices(Action<Service> hook)
    {
        foreach (var service in services)
        {
            try
            {
                hook(service);
            }
            catch (Exception exception)
            {
                Log.Error(exception, service);
            }
        }
    }

    /// <summary>Gives each type of service its slot in a world.</summary>
    private static class Kind<T>
    {
        public static readonly int Index = serviceKinds++;
    }
}
