namespace Korvan.Tools;

/// <summary>One kind of contact sheet. Implementing this adds the kind to <c>gallery</c>.</summary>
public interface IGallery
{
    /// <summary>The word that asks for it on the command line.</summary>
    string Kind { get; }

    /// <summary>The size of one picture, in pixels.</summary>
    Vector2 CellSize => new(200, 200);

    /// <summary>Asked for while a world is open.</summary>
    IEnumerable<Exhibit> Exhibits();
}
