namespace Korvan.Game;

/// <summary>Moves a spawner aside when its enemy would arrive on top of the player, of another enemy, of a fire or of furniture.</summary>
public sealed class SpawnPlace : Component
{
    private const float PlayerSpace = 20;
    private const float SecondsToAppear = 0.9f;
    private const float LongestRun = 22;
    private const float EnemySpace = 9;
    private const float FurnitureSpace = 4;
    private const float Width = 2.5f;

    // The places that it tries lie on rings around its own, the nearest first.
    private const int Rings = 11;
    private const float RingGap = 3;
    private const int Ways = 12;

    /// <summary>Figures are taller than they are deep, so two need more room one behind the other.</summary>
    private static readonly Vector2 Upright = new(1, 0.8f);

    /// <summary>From an enemy's middle to about its knees, which what stands before it would hide.</summary>
    private static readonly Vector2 Knees = new(0, -2);

    private readonly List<Vector2> way = [];
    private Vector2 home;

    public void StandClear()
    {
        Entity.LocalPosition = home;
        var start = Position;
        if (IsClear(start))
            return;
        for (int ring = 1; ring <= Rings; ring++)
        for (int i = 0; i < Ways; i++)
        {
            var place = start + Maths.Direction(360f * i / Ways) * (ring * RingGap);
            if (IsInRoom(place) && IsClear(place) && PathGrid.FindPath(start, place, way))
            {
                Entity.Position = place;
                return;
            }
        }
    }

    protected override void OnCreated() => home = Entity.LocalPosition;

    private bool IsInRoom(Vector2 place) =>
        PathGrid.IsOpen(place)
        && Entity.Parent!.Get<Collider>() is { } room
        && room.Contains(place)
        && Physics.OverlapCircle(place, Width, Masks.Standing) == null;

    private bool IsClear(Vector2 place)
    {
        if (
            (Sc_Cerveau.Exists && IsInPlayersWay(place))
            || Physics.OverlapCircle(place + Knees, Width, Masks.Bare) != null
            || Physics.OverlapCircle(place, FurnitureSpace, Masks.Furniture) != null
        )
            return false;
        if (Entity.Parent!.Get<_Sc_TriggerSalleEnemies>() is { } fight)
            foreach (var enemy in fight.enemyTargets)
                if (enemy != null && ((place - enemy.Position) * Upright).Length() < EnemySpace)
                    return false;
        return true;
    }

    /// <summary>Near where the player is, or will have run to by the time it appears.</summary>
    private static bool IsInPlayersWay(Vector2 place)
    {
        var player = Sc_Cerveau.instance;
        var run = (player.Require<Body>().Velocity * SecondsToAppear).ClampLength(LongestRun);
        var offset = place - player.Position;
        float share = run == Vector2.Zero ? 0 : Maths.Clamp01(Vector2.Dot(offset, run) / run.LengthSquared());
        return (offset - share * run).Length() < PlayerSpace;
    }
}
