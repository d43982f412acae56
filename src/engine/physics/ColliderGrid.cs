namespace Korvan.Engine;

/// <summary>
/// Finds the colliders near a place. Each layer has a grid of its own, so that a search never wades through shots
/// it cannot hit. The grids wrap around, so they cover any world at a fixed size.
/// </summary>
internal sealed class ColliderGrid
{
    public const float CellSize = 4;

    private const int Side = 128;

    /// <summary>A collider that covers more cells goes on a plain list, where it is cheap to move.</summary>
    private const int MostCells = 96;

    private const int NoEntry = 0;

    private readonly int[]?[] cells = new int[LayerMask.LayerCount][];
    private readonly List<Collider>?[] large = new List<Collider>[LayerMask.LayerCount];
    private Entry[] entries = new Entry[1024];
    private int entriesUsed = 1;
    private int firstFree;
    private uint layersWithCells,
        layersWithLarge;
    private Collider[] found = new Collider[256];
    private int foundCount;
    private long search;

    /// <summary>Files a collider under its present reach and layer.</summary>
    public void File(Collider collider, int layer)
    {
        var range = CellRange.Of(collider.Reach);
        ref Filing filing = ref collider.Filing;
        if (filing.IsFiled && filing.Range == range && filing.Layer == layer)
            return;
        Remove(collider);
        (filing.IsFiled, filing.Range, filing.Layer) = (true, range, layer);
        if (range.Count > MostCells)
        {
            (large[layer] ??= []).Add(collider);
            layersWithLarge |= 1u << layer;
            return;
        }

        int[] heads = cells[layer] ??= new int[Side * Side];
        layersWithCells |= 1u << layer;
        for (int y = range.Bottom; y <= range.Top; y++)
        for (int x = range.Left; x <= range.Right; x++)
        {
            int index = TakeEntry(),
                cell = CellAt(x, y);
            entries[index] = new Entry
            {
                Collider = collider,
                Cell = cell,
                Next = heads[cell],
                Sibling = filing.FirstEntry,
            };
            entries[heads[cell]].Previous = index;
            heads[cell] = filing.FirstEntry = index;
        }
    }

    public void Remove(Collider collider)
    {
        ref Filing filing = ref collider.Filing;
        if (!filing.IsFiled)
            return;
        filing.IsFiled = false;
        if (filing.FirstEntry == NoEntry)
            large[filing.Layer]!.Remove(collider);
        while (filing.FirstEntry != NoEntry)
        {
            int index = filing.FirstEntry;
            ref Entry entry = ref entries[index];
            if (entry.Previous == NoEntry)
                cells[filing.Layer]![entry.Cell] = entry.Next;
            else
                entries[entry.Previous].Next = entry.Next;
            entries[entry.Next].Previous = entry.Previous;
            filing.FirstEntry = entry.Sibling;
            entry = new Entry { Next = firstFree };
            firstFree = index;
        }
    }

    /// <summary>The colliders whose reach touches an area, each once. Good until the next search.</summary>
    public ReadOnlySpan<Collider> Near(in Rect area, LayerMask mask)
    {
        Large(area, mask);
        return GatherSmall(area, mask);
    }

    /// <summary>Begins a search with the large colliders alone.</summary>
    public ReadOnlySpan<Collider> Large(in Rect area, LayerMask mask)
    {
        search++;
        foundCount = 0;
        for (uint layers = mask.Bits & layersWithLarge; layers != 0; layers &= layers - 1)
            foreach (Collider collider in large[BitOperations.TrailingZeroCount(layers)]!)
                if (collider.Reach.Touches(area))
                    Report(collider);
        return new(found, 0, foundCount);
    }

    /// <summary>Goes on with a search in a further area, leaving out what it has found already.</summary>
    public ReadOnlySpan<Collider> Further(in Rect area, LayerMask mask)
    {
        foundCount = 0;
        return GatherSmall(area, mask);
    }

    /// <summary>Lets go of what searches found, which may be all that still holds a destroyed scene.</summary>
    public void ForgetSearches() => Array.Clear(found);

    private ReadOnlySpan<Collider> GatherSmall(in Rect area, LayerMask mask)
    {
        var range = CellRange.Of(area);
        int right = Math.Min(range.Right, range.Left + Side - 1),
            top = Math.Min(range.Top, range.Bottom + Side - 1);
        for (uint layers = mask.Bits & layersWithCells; layers != 0; layers &= layers - 1)
        {
            int[] heads = cells[BitOperations.TrailingZeroCount(layers)]!;
            for (int y = range.Bottom; y <= top; y++)
            for (int x = range.Left; x <= right; x++)
            for (int index = heads[CellAt(x, y)]; index != NoEntry; index = entries[index].Next)
            {
                Collider collider = entries[index].Collider;
                if (collider.Reach.Touches(area) && collider.Filing.LastSearch != search)
                    Report(collider);
            }
        }
        return new(found, 0, foundCount);
    }

    private void Report(Collider collider)
    {
        collider.Filing.LastSearch = search;
        if (foundCount == found.Length)
            Array.Resize(ref found, foundCount * 2);
        found[foundCount++] = collider;
    }

    private int TakeEntry()
    {
        if (firstFree != NoEntry)
        {
            int index = firstFree;
            firstFree = entries[index].Next;
            return index;
        }
        if (entriesUsed == entries.Length)
            Array.Resize(ref entries, entriesUsed * 2);
        return entriesUsed++;
    }

    private static int CellAt(int x, int y) => (y & (Side - 1)) * Side + (x & (Side - 1));

    /// <summary>Where a collider is filed. It carries this itself, to spare the grid a look-up.</summary>
    internal struct Filing
    {
        public CellRange Range;
        public long LastSearch;
        public int Layer;
        public int FirstEntry;
        public bool IsFiled;
    }

    /// <summary>A block of cells, ends included.</summary>
    internal readonly record struct CellRange(int Left, int Bottom, int Right, int Top)
    {
        private const float Farthest = 1e8f;

        public long Count => (long)(Right - Left + 1) * (Top - Bottom + 1);

        public static CellRange Of(in Rect area)
        {
            var corners = new Vector4(area.Min.X, area.Min.Y, area.Max.X, area.Max.Y) / CellSize;
            corners = Vector4.ClampNative(corners, new(-Farthest), new(Farthest));
            return new(Floor(corners.X), Floor(corners.Y), Floor(corners.Z), Floor(corners.W));
        }

        private static int Floor(float value) => float.ConvertToIntegerNative<int>(MathF.Floor(value));
    }

    /// <summary>One collider in one cell, linked to the cell's other entries and to the collider's next.</summary>
    private struct Entry
    {
        public Collider Collider;
        public int Cell,
            Previous,
            Next,
            Sibling;
    }
}
