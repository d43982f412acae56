namespace Korvan.Engine;

/// <summary>Designer data that the rules ask for by path or address: templates, flows, tables.</summary>
public static class Resources
{
    public static IEnumerable<string> Paths => State.Items.Keys;

    private static Store State => World.Service<Store>();

    public static void Register(string path, object resource) => State.Items[path] = resource;

    /// <summary>The resource at a path, or null when there is none of that type.</summary>
    public static T? Load<T>(string path)
        where T : class => State.Items.GetValueOrDefault(path) as T;

    /// <summary>Hands over the resource, or null, on a later frame, and never while loads are held.</summary>
    public static void LoadLater<T>(string address, Action<T?> completed)
        where T : class => State.Pending.Enqueue((address, () => completed(Load<T>(address))));

    /// <summary>Keeps loads from completing for as long as a condition lasts, such as a dungeon being generated.</summary>
    public static void HoldLoadsWhile(Func<bool> condition) => State.Holds.Add(condition);

    /// <summary>One world's registered resources and pending loads.</summary>
    private sealed class Store : Service
    {
        public Dictionary<string, object> Items { get; } = [];

        public Queue<(string Address, Action Complete)> Pending { get; } = [];

        public List<Func<bool>> Holds { get; } = [];

        protected internal override void BeginFrame()
        {
            Holds.RemoveAll(static holds => !holds());
            for (var count = Pending.Count; count > 0 && Holds.Count == 0; count--)
            {
                var (address, complete) = Pending.Dequeue();
                Log.Guard(complete, address);
            }
        }
    }
}
