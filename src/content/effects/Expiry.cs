namespace Korvan.Content;

/// <summary>Destroys an effect that belongs to no pool once it has played.</summary>
public sealed class Expiry : Component
{
    public required float Seconds { get; init; }

    protected override void OnCreated() => Entity.Destroy(Seconds);
}
