namespace Korvan.Platform;

/// <summary>Finds room for rectangles on square pages, in rows of like height.</summary>
public sealed class ShelfPacker(int pageSize, int pages)
{
    /// <summary>A rectangle joins a row that is at most this much taller than it, while a new row can be had.</summary>
    private const float Slack = 1.3f;
    private const int HeightStep = 8;

    private readonly List<Shelf> shelves = [];
    private readonly int[] usedHeights = new int[pages];

    public bool TryPlace(int width, int height, out (int X, int Y, int Page) place)
    {
        Shelf? best = null;
        foreach (var shelf in shelves)
        {
            if (
                shelf.Height >= height
                && shelf.Used + width <= pageSize
                && (best == null || shelf.Height < best.Height)
            )
                best = shelf;
        }

        int rowHeight = (height + HeightStep - 1) / HeightStep * HeightStep;
        if (best == null || best.Height > rowHeight * Slack)
            best = AddShelf(rowHeight) ?? best;
        if (best == null)
        {
            place = default;
            return false;
        }

        place = (best.Used, best.Y, best.Page);
        best.Used += width;
        return true;
    }

    /// <summary>Gives up all that was placed on one page.</summary>
    public void Clear(int page)
    {
        shelves.RemoveAll(shelf => shelf.Page == page);
        usedHeights[page] = 0;
    }

    private Shelf? AddShelf(int height)
    {
        for (int page = 0; page < usedHeights.Length; page++)
        {
            if (usedHeights[page] + height > pageSize)
                continue;
            shelves.Add(new Shelf(page, usedHeights[page], height));
            usedHeights[page] += height;
            return shelves[^1];
        }
        return null;
    }

    /// <summary>A row of one page, filled from the left.</summary>
    private sealed record Shelf(int Page, int Y, int Height)
    {
        public int Used { get; set; }
    }
}
