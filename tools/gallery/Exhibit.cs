namespace Korvan.Tools;

/// <summary>One picture of a contact sheet.</summary>
/// <param name="Label">Written under it, and matched by the filter.</param>
/// <param name="Stage">Puts it into an empty scene, and plays on to the moment that is to be seen.</param>
/// <param name="View">The area to show; by default, all that is drawn.</param>
public sealed record Exhibit(string Label, Action<Host> Stage, Rect? View = null)
{
    /// <summary>Where <see cref="View"/> is measured from, for what finds its place only when it is staged.</summary>
    public Func<Vector2>? Origin { get; init; }

    public static Exhibit OfArt(string path) =>
        new(path, host => host.Spawn(new SpriteRenderer { Sprite = Art.Sprite(path) }));
}
