using static Korvan.Engine.Nodes;

namespace Korvan.Content;

// The branches that the trees of the mini-bosses share.
public sealed partial class Brain
{
    /// <summary>Half the size of the middle of the room, in which a large figure is clear of the walls.</summary>
    private static readonly Vector2 Stage = new(28, 14);

    /// <summary>Where the enemy first appeared.</summary>
    public Vector2 Home => Body.Spawn.spawnerParent!.Position;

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

    /// <summary>The steps, once half of the health is gone. Before that it succeeds without them.</summary>
    public Node WhenWounded(params Node[] steps) => Succeed([HealthBelow(0.5f), .. steps]);

    /// <summary>Marks a lane that follows the target, and holds it still for long enough to be stepped out of.</summary>
    public Node AimedLane(float length, float seconds)
    {
        const float HeldSeconds = 0.45f;
        return Lane(length, seconds, Delay(seconds - HeldSeconds), Locked(Delay(HeldSeconds)));
    }
}
