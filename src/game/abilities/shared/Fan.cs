namespace Korvan.Game;

/// <summary>The five points across the aim from which a volley leaves.</summary>
public sealed class Fan(
    Entity spawnPoint,
    Entity spawnPointHaut,
    Entity spawnPointBas,
    Entity spawnPointHaut2,
    Entity spawnPointBas2
)
{
    private readonly Entity[] points = [spawnPoint, spawnPointHaut, spawnPointBas, spawnPointHaut2, spawnPointBas2];

    public Entity Middle => points[0];

    /// <summary>The points of a volley in firing order. An even one leaves the middle out; a count outside 1 to 5 has none.</summary>
    public ReadOnlySpan<Entity> Volley(int count) =>
        count < 1 || count > points.Length ? [] : points.AsSpan(1 - count % 2, count);
}
