namespace Korvan.Content;

/// <summary>
/// Lends a few <see cref="Tracer"/>s to the player's shots. In a swarm the rest go without. When a fight ends, it lets the
/// shots that are still about fade out.
/// </summary>
public sealed class Tracers : Singleton<Tracers>
{
    private const int Most = 8;
    private const float FadeSeconds = 0.4f;

    private static readonly LineLook Look = new(
        new LineBand(Art.Sprite("fx/line"), new(Color.White.Faded(0.4f)), 1),
        new LineBand(Art.Sprite("fx/line"), new(Color.White), 0.5f)
    );

    private readonly List<Tracer> tracers = [];
    private readonly List<ShotHalo> spent = [];
    private bool wasInCombat;
    private float combatEnd;

    /// <summary>Gives a shot the faintest tracer, unless all of them follow shots in flight.</summary>
    public void Lend(ShotHalo halo)
    {
        Tracer? faintest = null;
        foreach (var tracer in tracers)
            if (tracer.Strength < (faintest?.Strength ?? 1))
                faintest = tracer;
        faintest?.Follow(halo);
    }

    protected override void OnFrame()
    {
        bool isInCombat = Combat.IsOn;
        if (wasInCombat && !isInCombat)
        {
            combatEnd = Time.Now;
            Scene.All(spent);
        }
        wasInCombat = isInCombat;
        for (int i = spent.Count - 1; i >= 0; i--)
            if (isInCombat || !IsSpent(spent[i]) || FadesAway(spent[i]))
                spent.RemoveAt(i);
    }

    /// <summary>What hangs on the player, or was thrown to come back, is not over with the fight.</summary>
    private bool IsSpent(ShotHalo halo) =>
        halo.IsRunning
        && halo.FiredAt < combatEnd
        && halo.Shot is { enemyProj: false, isBoomerangObject: false, Entity.Parent: null };

    private static bool FadesAway(ShotHalo halo)
    {
        halo.Strength -= Time.Delta / FadeSeconds;
        if (halo.Strength > 0)
            return false;
        halo.Shot.DestroyBullet();
        return true;
    }

    public static void AddTo(Entity parent)
    {
        var lender = parent.Add<Tracers>();
        for (int i = 0; i < Most; i++)
        {
            var holder = parent.AddChild("Tracer");
            var line = holder.Add(
                new LineRenderer
                {
                    Look = Look,
                    StartWidth = 0.3f,
                    EndWidth = 1.5f,
                    // Never in a chip's colour: a gold line would read as a boss's warning.
                    StartColor = FxColor.Friendly.Faded(0),
                    EndColor = FxColor.Friendly,
                    SortingLayer = SortingLayer.Background,
                    Enabled = false,
                }
            );
            lender.tracers.Add(holder.Add(new Tracer(line)));
        }
    }
}
