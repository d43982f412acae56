using static Korvan.Engine.Nodes;

namespace Korvan.Content;

// How the bosses cross their arenas.
public sealed partial class Brain
{
    /// <summary>Half the size of the middle of the room, in which a large figure is clear of the walls.</summary>
    private static readonly Vector2 Stage = new(28, 14);

    /// <summary>Where the enemy first appeared.</summary>
    public Vector2 Home => Body.Spawn.spawnerParent!.Position;

    /// <summary>Goes straight to the spot in a fixed time, however far it is.</summary>
    public Node LeapToSpot(float seconds)
    {
        Shared<float> pace = 0;
        return Sequence(
            Do(() => pace.Value = Vector2.Distance(Self.Position, Spot.Value) / seconds),
            Parallel(Dash(Spot, pace, Arrived, seconds), Delay(seconds))
        );
    }

    /// <summary>Picks another of the room's patrol points as the spot.</summary>
    public Node PickPatrolPoint(Shared<Entity?> point) =>
        Sequence(new BDT_getpatrolDestination { destination = point }, ReadPosition(point, Spot));

    /// <summary>Picks the spot on the way to the target that is a distance short of it, or stays if it is that near.</summary>
    public Node PickSpotNearTarget(float distance) =>
        Do(() =>
        {
            var way = (Target.Value?.Position ?? Self.Position) - Self.Position;
            Spot.Value = Self.Position + way.ClampLength(MathF.Max(0, way.Length() - distance));
        });

    /// <summary>Picks the middle of the room as the spot.</summary>
    public Node PickMiddle() => Do(() => Spot.Value = Body.Spawn.Room!.Position);

    /// <summary>Picks a spot in the middle of the room, as nearly as it can at a distance from the target.</summary>
    public Node PickStageSpot(float distance) =>
        Do(() =>
        {
            const int Draws = 6;
            var target = Target.Value == null ? Home : Target.Value.Position;
            float best = float.MaxValue;
            for (int i = 0; i < Draws; i++)
            {
                var spot = Home + Stage * new Vector2(Rng.Rules.Range(-1f, 1f), Rng.Rules.Range(-1f, 1f));
                float miss = MathF.Abs(Vector2.Distance(spot, target) - distance);
                if (miss < best)
                    (best, Spot.Value) = (miss, spot);
            }
        });
}
