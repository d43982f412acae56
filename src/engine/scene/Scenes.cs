namespace Korvan.Engine;

/// <summary>The game's scenes by name, and the change from one to the next.</summary>
public static class Scenes
{
    /// <summary>Raised with the scene's name, after its created hooks and before its start hooks.</summary>
    public static event Action<string>? Loaded
    {
        add => State.Loaded += value;
        remove => State.Loaded -= value;
    }

    public static string Current => State.Current;

    /// <summary>The names in the order of registration, which gives each scene its index.</summary>
    public static IReadOnlyList<string> Names => State.Builders.Keys;

    private static Loader State => World.Service<Loader>();

    /// <summary>Names a scene. The builder fills a holder, whose children become the scene's roots in their order.</summary>
    public static void Register(string name, Action<Entity> build) => State.Builders[name] = build;

    /// <summary>A scene's holder and all that it holds, outside the current scene and with no hook run.</summary>
    public static Entity Build(string name)
    {
        var holder = new Entity(name);
        State.Builders[name](holder);
        return holder;
    }

    /// <summary>Replaces the current scene, or adds to it, at the start of a later frame.</summary>
    public static SceneLoad Load(string name, bool additive = false) =>
        State.Builders.ContainsKey(name)
            ? State.Pending = new(name, additive)
            : throw new ArgumentException($"There is no scene \"{name}\"", nameof(name));

    public static SceneLoad Load(int index) => Load(Names[index]);

    /// <summary>Replaces the current scene inside this call: for hosts, between frames.</summary>
    public static void LoadNow(string name) => State.Replace(name);

    /// <summary>One world's scenes and the load under way.</summary>
    private sealed class Loader : Service
    {
        private const int FramesToReady = 3;

        public Action<string>? Loaded { get; set; }

        public OrderedDictionary<string, Action<Entity>> Builders { get; } = [];

        public string Current { get; private set; } = "";

        public SceneLoad? Pending { get; set; }

        protected internal override void BeginFrame()
        {
            if (Pending is not { } load)
                return;
            if (load.Progress < SceneLoad.Ready || !load.AllowActivation)
            {
                load.Progress = MathF.Min(load.Progress + 1f / FramesToReady, SceneLoad.Ready);
                return;
            }
            Pending = null;
            load.Progress = 1;
            if (load.IsAdditive)
                Add(load.SceneName);
            else
                Replace(load.SceneName);
        }

        public void Replace(string name)
        {
            World.Current.Graph.Clear(keepSurvivors: true);
            Current = name;
            Add(name);
        }

        private void Add(string name)
        {
            Entity.AddRoots(Build(name).Children.ToArray());
            Loaded?.Invoke(name);
        }
    }
}
