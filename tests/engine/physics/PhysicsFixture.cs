namespace Korvan.Tests;

/// <summary>A world in which a frame is exactly one physics step, with short ways to put colliders into it.</summary>
public abstract class PhysicsFixture : IDisposable
{
    protected Host Host { get; } = new();

    /// <summary>What the listening entities have heard, as "listener+other", "listener-other" or "listener=other".</summary>
    protected List<string> Heard { get; } = [];

    public void Dispose() => Host.Dispose();

    protected static CircleCollider Sensor(float radius = 1) => new() { Radius = radius, IsTrigger = true };

    protected static BoxCollider Box(float width, float height) => new() { Size = new(width, height) };

    protected static Entity Put(string name, float x, float y, params Component[] components)
    {
        var entity = new Entity(name) { Position = new(x, y) };
        foreach (var component in components)
            entity.Add(component);
        return Scene.Add(entity);
    }

    protected static void AssertNear(Vector2 expected, Vector2 actual, float tolerance = 0.01f) =>
        Assert.True(Vector2.Distance(expected, actual) <= tolerance, $"Expected {expected}, found {actual}");

    protected Listener Ear(Action<Collider>? entered = null, Action<Collider>? left = null) =>
        new(Heard, entered, left);

    protected void Steps(int count = 1)
    {
        for (int i = 0; i < count; i++)
            Host.World.Tick(Time.FixedStep);
    }

    protected void AssertHeard(params string[] expected)
    {
        Assert.Equal(expected, Heard);
        Heard.Clear();
    }

    /// <summary>Writes down the enters and exits that it hears.</summary>
    protected sealed class Listener(List<string> heard, Action<Collider>? entered, Action<Collider>? left) : Component
    {
        protected override void OnTriggerEnter(Collider other)
        {
            heard.Add($"{Entity.Name}+{other.Entity.Name}");
            entered?.Invoke(other);
        }

        protected override void OnTriggerExit(Collider other)
        {
            heard.Add($"{Entity.Name}-{other.Entity.Name}");
            left?.Invoke(other);
        }
    }

    /// <summary>Writes down every stay that it hears.</summary>
    protected sealed class Lingerer(List<string> heard) : Component
    {
        protected override void OnTriggerStay(Collider other) => heard.Add($"{Entity.Name}={other.Entity.Name}");
    }
}
