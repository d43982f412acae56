/*
 * Gathers the marks that Threats steers the bot away from. Shown looks through three kinds of
 * source, namely emitters, sign animators and line renderers, and turns each match into a Mark,
 * whose Covers then tells whether a point lies in it. The source is returned along with the mark
 * because Threats uses it as the key by which it knows a warning again at its next look.
 */
namespace Korvan.Tools;

/// <summary>The rings, lanes and lines that are drawn on the floor ahead of an attack, found by how they look.</summary>
internal sealed class Warnings
{
    /// <summary>
    /// A ring's height over its width: one 4 wide reaches 2 sideways but 1.44 up and down.
    /// </summary>
    private const float RingSquash = 0.72f;
    private const float LeastAlpha = 0.25f;

    /// <summary>What comes down a line is wider than the line.</summary>
    private const float BeamRadius = 1;

    private readonly Sprite ring = Art.Sprite("fx/warning-zone");
    private readonly Sprite lane = Art.Sprite("fx/warning-lane");
    private readonly List<Emitter> emitters = [];
    private readonly List<LineRenderer> lines = [];

    /// <summary>
    /// Runs lazily and reuses the two lists, so go through one result before asking for another.
    /// </summary>
    public IEnumerable<(Renderer Source, Mark Mark)> Shown()
    {
        foreach (var emitter in Scene.All(emitters))
            if (emitter.Count > 0 && (emitter.Sprite == ring || emitter.Sprite == lane))
                yield return (emitter, emitter.Sprite == ring ? Ring(emitter) : Lane(emitter));
        foreach (
            var sign in Scene
                .All<_Sc_tambourinSignAnimator>()
                .Concat<Component>(Scene.All<_Sc_portailVizavAnimStateV3>())
        )
            if (
                sign.Get<SpriteRenderer>() is { IsRunning: true, Color.A: > LeastAlpha } picture
                && picture.Sprite == ring
            )
                yield return (picture, Ring(picture.Position, picture.Bounds.Width));
        // Only the first two points count, and IsHostile has made sure that they exist.
        foreach (var line in Scene.All(lines))
            if (IsHostile(line))
                yield return (line, new(line[0], line[1], BeamRadius, Squash: 1));
    }

    /// <summary>
    /// Lines under the player's own entity are no threat to the bot.
    /// </summary>
    private static bool IsHostile(LineRenderer line) =>
        line is { IsRunning: true, SortingLayer: SortingLayer.Ground, PointCount: >= 2 }
        && line.Entity.GetInParents<Sc_Cerveau>() == null;

    private static Mark Ring(Emitter emitter) => Ring(emitter.Position, emitter.Size.Max);

    private static Mark Ring(Vector2 centre, float width) => new(centre, centre, width / 2, RingSquash);

    /// <summary>
    /// The lane runs from the emitter along its own X axis. Its width follows from the sprite's
    /// proportions: at length 10 and aspect 1, a sprite four times as long as high gives 2.5, so a
    /// radius of 1.25.
    /// </summary>
    private Mark Lane(Emitter emitter)
    {
        float length = emitter.Size.Max;
        float width = length * emitter.Aspect * lane.Size.Y / lane.Size.X;
        var end = Vector2.Transform(new(length, 0), emitter.Entity.WorldMatrix);
        return new(emitter.Position, end, width / 2, Squash: 1);
    }

    /// <summary>The ground within a radius of a stretch, or of a point.</summary>
    internal readonly record struct Mark(Vector2 From, Vector2 To, float Radius, float Squash)
    {
        /// <summary>
        /// Measures from the nearest point of the stretch; a mark without length would divide by
        /// zero, so it uses From. The margin is added after the squash and so is equal on all
        /// sides. The edge itself is outside.
        /// </summary>
        public bool Covers(Vector2 point, float margin)
        {
            var stretch = To - From;
            float along = stretch == Vector2.Zero ? 0 : Vector2.Dot(point - From, stretch) / stretch.LengthSquared();
            var offset = point - (From + stretch * Math.Clamp(along, 0, 1));
            return (offset / new Vector2(Radius + margin, Radius * Squash + margin)).LengthSquared() < 1;
        }
    }
}
