namespace Korvan.Content;

/// <summary>Lends a few <see cref="Tracer"/>s to the player's shots. In a swarm the rest go without.</summary>
public sealed class Tracers : Singleton<Tracers>
{
    private const int Most = 8;

    private static readonly LineLook Look = new(
        new LineBand(Art.Sprite("fx/line"), new(Color.White.Faded(0.4f)), 1),
        new LineBand(Art.Sprite("fx/line"), new(Color.White), 0.5f)
    );

    private readonly List<Tracer> tracers = [];

    /// <summary>Gives a shot the faintest tracer, unless all of them follow shots in flight.</summary>
    public void Lend(ShotHalo halo)
    {
        Tracer? faintest = null;
        foreach (var tracer in tracers)
            if (tracer.Strength < (faintest?.Strength ?? 1))
                faintest = tracer;
        faintest?.Follow(halo);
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
