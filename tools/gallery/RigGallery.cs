/*
 * Crosses the art paths under creatures/ with a table of nine moments, so the exhibits come
 * creature by creature. Each one carries an action that calls Pose only when it is staged. Pose
 * then adds the rig to the current scene and advances it.
 */
namespace Korvan.Tools;

/// <summary>Every creature, a row each, at the telling moment of its main moves.</summary>
public sealed class RigGallery : IGallery
{
    private const string Folder = "creatures/";

    /// <summary>
    /// At is a share of the clip's length, not seconds: 0.25 of a clip of 2 seconds is 0.5 seconds
    /// in.
    /// </summary>
    private static readonly (string Clip, float At)[] Moments =
    [
        ("idle", 0),
        ("walk", 0.25f),
        ("windup", 0.9f),
        ("attack", 0.2f),
        ("cast", 0.2f),
        ("stun", 0.3f),
        ("dash", 0.7f),
        ("hit", 0.15f),
        ("death", 0.45f),
    ];

    public string Kind => "rigs";

    public Vector2 CellSize => new(196, 170);

    public IEnumerable<Exhibit> Exhibits() =>
        from path in Art.Paths
        where path.StartsWith(Folder, StringComparison.Ordinal)
        let box = Art.Sprite(path).Bounds
        from moment in Moments
        select new Exhibit(
            $"{path[Folder.Length..]} {moment.Clip}",
            _ => Pose(path, moment.Clip, moment.At),
            Rect.Around(box.Centre, box.Size * 1.25f)
        );

    private static void Pose(string path, string clip, float at)
    {
        var rig = Scene.Add(new Entity(path)).Shadow(Art.Sprite(path).Size.X * 0.6f).AddRig(path);
        rig.Clear();
        rig.Play(clip);
        rig.Advance(rig.Duration(clip) * at);
        if (clip == "hit")
            rig.SetSkin(RigSkin.Hit);
    }
}
