namespace Korvan.Content;

/// <summary>The biome's birds, which settle in a quiet room where the hero is going, and take wing as the hero walks in among them.</summary>
public sealed class Flock : Component
{
    private const int Birds = 7;
    private const float Spread = 11;

    /// <summary>How near the hero may come.</summary>
    private const float Shyness = 10;

    /// <summary>How far from the hero they settle.</summary>
    private const float Nearest = 14;
    private const float Farthest = 20;
    private const int Tries = 8;

    /// <summary>The ground round a bird that must be free. Above it there may be a thing with its price below it.</summary>
    private static readonly Rect Perch = new(-4, -2, 8, 11);

    /// <summary>Its own, for it draws in every quiet second, and would change all other effects.</summary>
    private readonly RandomSource random = new(Birds);
    private readonly List<Bird> birds = [];
    private Vector2 lastSeen;
    private Vector2 way;
    private float pause;

    public static void AddTo(Entity parent)
    {
        var flock = parent.AddChild("Flock").Add<Flock>();
        for (int i = 0; i < Birds; i++)
            flock.birds.Add(flock.Entity.AddChild("Bird").Add(new Bird(flock.random)));
    }

    protected override void OnFrame()
    {
        if (!Sc_Cerveau.Exists)
            return;
        var hero = Sc_Cerveau.instance.Position;
        way = Vector2.Lerp(way, hero - lastSeen, MathF.Min(1, 4 * Time.Delta));
        lastSeen = hero;

        bool isAway = true,
            isStartled = false;
        foreach (var bird in birds)
        {
            isAway &= bird.IsAway;
            isStartled |= bird.IsHere && IsTooNear(bird, hero);
        }
        if (isAway)
            Settle(hero);
        if (!isStartled)
            return;
        foreach (var bird in birds)
            if (bird.IsHere)
                bird.FlyFrom(hero);
    }

    private static bool IsTooNear(Bird bird, Vector2 hero) =>
        Calm.Share < 1 || (bird.Entity.Position - hero).Length() < Shyness;

    private void Settle(Vector2 hero)
    {
        pause -= Time.Delta;
        if (Calm.Share < 1 || pause > 0)
            return;
        pause = 0.3f;
        for (int i = 0; i < Tries; i++)
        {
            var direction = (way.Normalized() + Maths.Direction(random.Range(0f, 360f))).Normalized();
            var middle = hero + direction * random.Range(Nearest, Farthest) * new Vector2(1, 0.7f);
            if (!PathGrid.IsOpen(middle) || PathGrid.IsBlocked(hero, middle))
                continue;
            var kit = BiomeKit.All[Math.Min(Calm.Biome, BiomeKit.All.Count - 1)];
            foreach (var (index, bird) in birds.Index())
            {
                float angle = index * EffectRecipes.GoldenAngle;
                var place =
                    middle + Maths.Direction(angle) * Spread * MathF.Sqrt(index / (float)Birds) * new Vector2(1, 0.7f);
                if (
                    PathGrid.IsOpen(place)
                    && (place - hero).Length() > Shyness + 1
                    && !Sight.In(Perch.Moved(place), Seen.Fighters | Seen.Finds | Seen.Solid).IsAny
                )
                    bird.ComeTo(place, hero, kit, 0.12f * index);
            }
            return;
        }
    }
}
