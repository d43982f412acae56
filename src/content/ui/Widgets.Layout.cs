namespace Korvan.Content;

public static partial class Widgets
{
    /// <summary>Lines its children up from left to right, and is as large as they are.</summary>
    public static Entity AddRow(this Entity parent, float spacing = 16, Vector2? alignment = null) =>
        parent.AddChild("Row").AsStack(vertical: false, spacing, alignment);

    /// <summary>Lines its children up from top to bottom, and is as large as they are.</summary>
    public static Entity AddColumn(this Entity parent, float spacing = 12, Vector2? alignment = null) =>
        parent.AddChild("Column").AsStack(vertical: true, spacing, alignment);

    /// <summary>A panel that is a column, and is as large as its contents.</summary>
    public static Entity AddMenu(this Entity parent, float spacing = 12) =>
        parent.AddChild("Menu").AsPanel().AsStack(vertical: true, spacing, padding: new Insets(64, 48));

    public static Entity AsStack(
        this Entity entity,
        bool vertical,
        float spacing,
        Vector2? alignment = null,
        Insets padding = default
    )
    {
        entity.Add(
            new StackLayout
            {
                Vertical = vertical,
                Spacing = spacing,
                Alignment = alignment ?? Anchor.Centre,
                Padding = padding,
                FitsWidth = true,
                FitsHeight = true,
            }
        );
        return entity.Sized(0);
    }

    public static Entity AddGrid(this Entity parent, int columns, Vector2 cell, float spacing = 12)
    {
        var grid = parent.AddChild("Grid").Sized(0);
        grid.Add(
            new GridLayout
            {
                Columns = columns,
                Cell = cell,
                Spacing = new Vector2(spacing),
                FitsWidth = true,
                FitsHeight = true,
            }
        );
        return grid;
    }

    /// <summary>A window with a bar onto a column; fill its <c>Content.Entity</c>.</summary>
    public static ScrollView AddScrollList(this Entity parent, float width, float height, float spacing = 8)
    {
        const float BarWidth = 10;
        var window = parent.AddChild("List").Sized(width, height);
        window.Add(new Mask());
        var content = window
            .AddChild("Content")
            .AsStack(vertical: true, spacing, padding: new Insets(0, spacing))
            .At(Anchor.Top, -BarWidth);
        var view = window.Add(new ScrollView { Content = content.UiRect });
        var track = window
            .AddPatch(Palette.Ink, BarWidth, height)
            .Spanning(Anchor.BottomRight, Anchor.TopRight, new Insets(-BarWidth, 0, 0, 0))
            .Entity;
        track.Add(new ScrollBar { View = view, Thumb = track.AddPatch(Palette.Brass, 0, 0).Stretched().UiRect });
        return view;
    }
}
