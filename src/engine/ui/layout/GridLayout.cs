namespace Korvan.Engine;

/// <summary>Gives children one size and sets them in rows, from the upper left.</summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 Cell { get; set; } = new(100);
    public Vector2 Spacing { get; set; }

    /// <summary>Cells to a row; 0 for as many as the width holds.</summary>
    public int Columns { get; set; }

    private Vector2 Pitch => Cell + Spacing;

    private int ColumnCount =>
        Columns > 0 ? Columns : Math.Max(1, (int)((UiRect.Width - Padding.Total.X + Spacing.X) / Pitch.X));

    protected override Vector2 Measure()
    {
        var columns = ColumnCount;
        var cells = new Vector2(Math.Min(columns, Items.Count), (Items.Count + columns - 1) / columns);
        return Vector2.Max(Vector2.Zero, cells * Pitch - Spacing);
    }

    protected override void Arrange(Rect block, Rect room)
    {
        var columns = ColumnCount;
        for (var i = 0; i < Items.Count; i++)
        {
            var (row, column) = Math.DivRem(i, columns);
            Items[i].Size = Cell;
            Place(Items[i], new Vector2(block.Min.X + column * Pitch.X, block.Max.Y - Cell.Y - row * Pitch.Y));
        }
    }
}
