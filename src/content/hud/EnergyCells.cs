namespace Korvan.Content;

/// <summary>The energy gauge in small: a cell for each of its quarters, any of which can make way for a face.</summary>
public sealed class EnergyCells(Image gauge, Bar[] cells) : Component
{
    private const int Count = 4;
    private const float Gap = 3;
    private static readonly Vector2 CellSize = new(49, 17);

    /// <returns>The group that shows them.</returns>
    public static UiGroup AddTo(Entity parent, Image gauge)
    {
        var row = parent.AddRow(Gap);
        var cells = new Bar[Count];
        for (int i = 0; i < Count; i++)
        {
            cells[i] = row.AddBar(Palette.Energy, CellSize.X, CellSize.Y);
            ShyOfFaces.AddTo(cells[i].Entity);
        }
        row.Add(new EnergyCells(gauge, cells));
        return row.Add(new UiGroup { Alpha = 0 });
    }

    protected override void OnLateFrame()
    {
        foreach (var (i, cell) in cells.Index())
        {
            cell.Value = Maths.Clamp01(gauge.Fill * Count - i);
            cell.Fill.Color = gauge.Color;
        }
    }
}
