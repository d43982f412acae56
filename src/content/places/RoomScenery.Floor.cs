/*
 * Lays the ground of a room and what lies on it: tiles, a framing band, a centrepiece with its
 * conduits, growth and litter, and the holes with their rims. The terrain of the map says where
 * floor and holes are, the kind and markers of the plan say which picture goes where, and the kit
 * supplies the sprites and switches of style. Flat pictures go into the shared floor field, and
 * those that may reach past their ground pass through Inlay, which cuts them to given rectangles.
 * Clumps, light shafts, sun wheels and hot spots become children of the root instead.
 */
namespace Korvan.Content;

public sealed partial class RoomScenery
{
    private const int TileColumns = 3;
    private const int TileRows = 2;
    /// <summary>
    /// The step, in cells, at which the picture of the depths repeats. The picture has to span it,
    /// or gaps would open between the copies in FillHole.
    /// </summary>
    private const int DepthsCells = 4;

    /// <summary>How much darker than the brightest a hole's bottom may be.</summary>
    private const float MostDimness = 0.22f;
    /// <summary>
    /// The upper end of the random scale of a nook. It starts from 1, so a nook may grow but not
    /// shrink.
    /// </summary>
    private const float WidestNook = 1.35f;

    /// <summary>How wide the glow of a hot spot in the melt is.</summary>
    private const float HotSpot = 10;
    /// <summary>
    /// Common tiles are numbered from 0 and the rare ones follow on, so this count is also the
    /// number of the first rare tile.
    /// </summary>
    private const int CommonTiles = 6;
    private const int RareTiles = 2;
    private const int Brinks = 4;
    private const int Nooks = 2;
    private const float RareTileShare = 0.06f;
    private const int LitterLooks = 6;
    /// <summary>
    /// The distance that a new piece of litter must exceed from all litter already laid.
    /// </summary>
    private const float LitterSpacing = 17;

    /// <summary>The least ground that is worth a border.</summary>
    private const int BorderedColumns = 5;
    /// <summary>
    /// Open ground counts only where a whole block of 5 by 3 cells fits, so a strip 4 cells wide
    /// and 2 high gets no band.
    /// </summary>
    private const int BorderedRows = 3;

    /// <summary>A clump is wider than its cell, so it stands this far in from a side wall.</summary>
    private const float ClumpInset = 2;

    /// <summary>Largest first: a centrepiece's scale, the free cells it needs around its middle, and how far from its place it may lie.</summary>
    private static readonly (float Scale, int Columns, int Rows, float Stray)[] CentrepieceSizes =
    [
        (1.25f, 5, 3, 6),
        (1, 3, 2, 6),
        (0.8f, 2, 2, 6),
        (0.65f, 2, 1, float.PositiveInfinity),
    ];

    /// <summary>
    /// The name of a room picks an index into this list, so reordering or lengthening it changes
    /// the picture of existing rooms.
    /// </summary>
    private static readonly string[] Centrepieces = ["floor-seal", "floor-mosaic", "floor-panel", "floor-rosette"];

    private void LayFloor()
    {
        // Starts a row before the map, since a tile is larger than a cell and whatever is not
        // paved is cut away by Inlay. In running bond the courses start at column 0, -1, -2 and
        // then 0 again, so the joints step by one cell from course to course.
        for (int row = -1, course = 0; row <= map.Rows; row += TileRows, course++)
        for (int column = kit.RunningBond ? -(course % TileColumns) : -1; column <= map.Columns; column += TileColumns)
        {
            // Both corners are inclusive, hence the minus one: a tile from column 2, row 1 ends at
            // column 4, row 2.
            Cell first = new(column, row),
                last = first.Offset(TileColumns - 1, TileRows - 1);
            int tile = Chance(RareTileShare) ? CommonTiles + random.Range(0, RareTiles) : random.Range(0, CommonTiles);
            Inlay(kit[$"floor#tile-{tile}"], Pose(map.Area(first, last).Centre, kit.RunningBond && Chance(0.5f)));
        }
    }

    /// <summary>
    /// Cuts the picture to the paved ground, so callers need not check whether it reaches beyond.
    /// </summary>
    private void Inlay(Sprite sprite, Matrix3x2 pose) => Inlay(sprite, pose, paved, Paint.Plain);

    /// <summary>Lays only as much of an upright picture as lies within some areas.</summary>
    private void Inlay(Sprite sprite, Matrix3x2 pose, IEnumerable<Rect> within, Paint paint)
    {
        // The areas are brought into the picture's own space, where the cut is a plain
        // intersection of rectangles. This needs a pose that can be inverted, so its scale may not
        // be zero, and one that keeps rectangles upright.
        Matrix3x2.Invert(pose, out var toSprite);
        Rect whole = sprite.Bounds;
        foreach (Rect area in within.Select(area => area.Transformed(toSprite)).Where(area => area.Overlaps(whole)))
        {
            Rect piece = area.Intersection(whole);
            // The same piece as fractions of the whole picture: if that runs from -24 to 24 and
            // the piece from 0 to 24, the fractions run from 0.5 to 1. As the piece keeps its
            // place in the picture's space, the unchanged pose puts it where it would lie uncut.
            var uv = new Rect((piece.Min - whole.Min) / whole.Size, (piece.Max - whole.Min) / whole.Size);
            floor.Add(sprite, piece, uv, pose, paint);
        }
    }

    /// <summary>Frames the open ground with an inlaid band, which follows the walls and whatever holes adjoin them.</summary>
    private void LayBorder()
    {
        if (HasOwnFloor)
            return;

        bool IsWall(Cell cell) => map.TerrainAt(cell) == Terrain.Wall;
        bool IsByWall(Cell cell) => cell.Around(2, 2).Any(IsWall);
        // Ground that keeps two cells away from walls. A hole near a wall pushes it back by a
        // further cell, while a hole out in the middle does not count and leaves the field whole.
        HashSet<Cell> open =
        [
            .. map.Cells.Where(cell =>
                cell.Around(2, 2).All(near => !IsWall(near))
                && !cell.Around(1, 1).Any(near => IsHole(near) && IsByWall(near))
            ),
        ];
        // The union of all blocks that fit into the open ground. Narrow necks and small pockets
        // drop out, and the set swallows the cells that overlapping blocks share.
        HashSet<Cell> field =
        [
            .. open.Select(cell => Cell.Block(cell, cell.Offset(BorderedColumns - 1, BorderedRows - 1)))
                .Where(block => block.All(open.Contains))
                .SelectMany(block => block),
        ];
        foreach (Cell cell in field)
        foreach (Side side in Sides.All.Where(side => !field.Contains(cell.Towards(side))))
            floor.Add(kit["floor-border#line"], Facing(side, EdgeOf(cell, side)), Paint.Plain);
        // Corners are found in the same field as the lines, so that each turn of the band, outward
        // or inward, is closed.
        foreach (Cell cell in field)
        foreach (Vector2 corner in CornersOf(cell, field.Contains))
            Put(floor, kit["floor-border#corner"], map.CentreOf(cell) + corner * HalfCell);
    }

    /// <summary>A set piece or a chest stands on plain ground.</summary>
    private bool HasDais => plan.Kind is RoomKind.Special or RoomKind.Treasure or RoomKind.Secret;

    /// <summary>A map always has the same one.</summary>
    private string Centrepiece =>
        plan.Kind switch
        {
            RoomKind.Start => "floor-seal",
            _ when HasDais => "floor-dais",
            _ => Centrepieces[plan.Name.Sum(letter => letter + 1) % Centrepieces.Length],
        };

    private void LayCentrepiece()
    {
        // The picture lies at the average of the shop slots, so a shop needs at least one:
        // Aggregate fails on an empty sequence.
        if (plan.Kind == RoomKind.Shop)
        {
            Inlay(kit["floor-shop"], Pose(plan[Marker.ShopSlot].Aggregate(Vector2.Add) / plan[Marker.ShopSlot].Count));
            return;
        }
        // Pictures named by the plan replace the chosen centrepiece altogether.
        if (plan.Inlays is { } pictures)
        {
            LayInlays(pictures);
            if (!HasDais)
                LightMiddle(plan[Marker.Inlay].ElementAtOrDefault(0));
            return;
        }

        // The condition ignores the marker and asks about the room. With a dais this is the first
        // set piece, or else the first chest; without one, or without markers, it is the zero
        // vector, the middle of the room.
        Vector2 focus = plan[Marker.SetPiece].Concat(plan[Marker.Chest]).FirstOrDefault(_ => HasDais);
        // The first size that finds a place is laid and ends the method. The smallest may lie
        // anywhere, and if even that does not fit, the room gets no centrepiece and no conduits.
        foreach (var (scale, columns, rows, stray) in CentrepieceSizes)
        {
            // Elsewhere it would reach under the furniture.
            if (scale > 1 && plan.Kind != RoomKind.Fight)
                continue;
            Vector2[] places =
            [
                .. map
                    .Cells.Where(cell => cell.Around(columns, rows).All(near => map.TerrainAt(near) == Terrain.Floor))
                    .Select(map.CentreOf)
                    .Where(place => (place - focus).Length() <= stray),
            ];
            if (places.Length == 0)
                continue;

            Vector2 centre = places.MinBy(place => (place - focus).LengthSquared());
            foreach (Doorway doorway in grid.Open)
                LayConduit(doorway, centre);
            Inlay(kit[Centrepiece], Pose(centre, scale: scale));
            // A dais gets neither the shaft of light nor the sun wheel.
            if (HasDais)
                return;
            LightMiddle(centre);
            Awaken(kit[Centrepiece], centre, scale);
            return;
        }
    }

    /// <summary>Gently, since the reward's own shaft will fall here too.</summary>
    private void LightMiddle(Vector2 place) =>
        LightShaft.FallOn(root.AddChild("Shaft", place), kit.Sunlight, width: 22, strength: 0.45f);

    /// <summary>Lets a picture in the floor shine while the room is quiet.</summary>
    private void Awaken(Sprite picture, Vector2 place, float scale = 1)
    {
        // The wheel needs floor or low wall under each cell that it covers; a single hole or high
        // wall there rules it out.
        bool hasGround = map
            .Cells.Where(cell => SunWheel.Covers(picture, scale, map.CentreOf(cell) - place))
            .All(cell => map.TerrainAt(cell) is Terrain.Floor or Terrain.LowWall);
        SunWheel.AddTo(root.AddChild("Sun wheel", place), picture, scale, kit.Sunrise, hasWheel: hasGround);
    }

    /// <summary>A picture without a mark of its own lies in the middle of the room.</summary>
    private void LayInlays(IReadOnlyList<string> pictures)
    {
        IReadOnlyList<Vector2> marks = plan[Marker.Inlay];
        // Without marks there is nothing for MinBy to choose from, and it would throw. Each
        // doorway leads to the mark nearest to its own threshold.
        if (marks.Count > 0)
            foreach (Doorway doorway in grid.Open)
                LayConduit(doorway, marks.MinBy(mark => (mark - doorway.Threshold).LengthSquared()));
        // Pictures and marks are paired by their order. With three pictures and two marks, the
        // third gets the zero vector.
        foreach (var (index, picture) in pictures.Index())
        {
            Inlay(kit[$"floor-{picture}"], Pose(marks.ElementAtOrDefault(index)));
            if (!HasDais)
                Awaken(kit[$"floor-{picture}"], marks.ElementAtOrDefault(index));
        }
    }

    private void LayConduit(Doorway doorway, Vector2 centre)
    {
        Vector2 offset = centre - doorway.Threshold;
        // Conduits run straight, so a doorway gets one only if the centre lies exactly on its
        // axis. The cross product is zero just when the two directions are parallel.
        if (Maths.Cross(offset, doorway.Side.Outward()) != 0)
            return;

        Sprite conduit = kit["conduit"];
        // Rounding up means that pieces are squeezed to fit and not stretched. Over a distance of
        // 50, pieces 16 long give a count of 4, each scaled to 12.5. At distance zero the count is
        // 0 and the loop lays nothing.
        int count = (int)MathF.Ceiling(offset.Length() / conduit.Size.X);
        var stretch = Matrix3x2.CreateScale(offset.Length() / count / conduit.Size.X, 1);
        for (int i = 0; i < count; i++)
            floor.Add(
                conduit,
                stretch * Facing(doorway.Side.Clockwise(), doorway.Threshold + offset * i / count),
                Paint.Plain
            );
    }

    /// <summary>Growth gathers at the edges and most of all in corners; the middle stays clear.</summary>
    private void ScatterGrowth()
    {
        // Gathered here and put down after the loop, so that these sprites enter the floor field
        // after all the patches.
        var small = new List<(Sprite Sprite, Vector2 Place)>();
        var littered = new List<Vector2>();
        int firstLitter = random.Range(0, LitterLooks);
        foreach (
            Cell cell in map.Cells.Where(cell => map.TerrainAt(cell) == Terrain.Floor && !grid.IsNearDoorway(cell))
        )
        {
            // Whatever cannot be walked on makes an edge, be it wall, hole or furniture; walls are
            // counted apart further down.
            Side[] edges = [.. Sides.All.Where(side => !plan.IsWalkable(cell.Towards(side)))];
            // In a corner the two directions add up to a diagonal, while in a passage between two
            // edges they cancel out and the growth stays near the middle.
            Vector2 edgewards = edges.Aggregate(Vector2.Zero, (sum, side) => sum + side.Outward());
            Vector2 place = map.CentreOf(cell) + edgewards + random.InDisc();
            bool furnished = !plan.IsWalkable(cell);

            bool byFire = cell.Around(1, 1).Any(near => map[near] == (char)Marker.Brazier);
            // An open cell without edges has no chance of a patch, one edge gives 0.3 and a corner
            // 0.6. Cells beside a brazier stay free of it.
            if (!byFire && Chance(furnished ? 0.4f : edges.Length * 0.3f))
                Inlay(Art.Sprite(kit.Patch), Pose(place, Chance(0.5f), random.Range(0.6f, 1.05f)));
            if (!plan.IsBare(cell))
                continue;

            int walls = edges.Count(side => grid.IsWall(cell.Towards(side)));
            // A clump takes its horizontal place from the cell's middle, without the random
            // offset, so that it keeps its distance from a side wall. When the chance fails, the
            // cell may still get litter or a small growth.
            if (walls > 0 && IsPlaceForClump(cell) && Chance(edges.Length > 1 ? 0.2f : 0.09f))
                root.AddChild(
                    Scenery.Clump(
                        kit,
                        place with
                        {
                            X = map.CentreOf(cell).X - ClumpInset * edgewards.X,
                        },
                        random.Range(0.55f, 0.75f)
                    )
                );
            else if (IsPlaceForLitter(cell) && littered.All(other => (other - place).Length() > LitterSpacing))
            {
                // Added before the look is chosen, so the count is already 1 for the first piece.
                // With a first look of 4, the pieces take 5, 0, 1 and so on, and neighbours in
                // this order differ.
                littered.Add(place);
                small.Add((kit[$"litter#litter-{(firstLitter + littered.Count) % LitterLooks}"], place));
            }
            else if (
                map.CentreOf(cell).Length() > 4 * CellSize
                && Chance(
                    edges.Length > 0 ? 0.2f
                    : HasOwnFloor ? 0
                    : 0.03f
                )
            )
                small.Add((Chance(0.65f) ? Art.Sprite(kit.Tuft) : kit["rubble"], place));
        }

        foreach ((Sprite sprite, Vector2 place) in small)
            Put(floor, sprite, place, Chance(0.5f), random.Range(0.7f, 1));
    }

    /// <summary>An arena or a shop has a floor of its own to show.</summary>
    private bool HasOwnFloor => plan.Kind is RoomKind.Boss or RoomKind.MiniBoss or RoomKind.Shop;

    /// <summary>One that stood in a vault or by a lift would seem to grow out of its gate.</summary>
    private bool IsPlaceForClump(Cell cell) =>
        plan.IsClearOfFurniture(cell)
        && !cell.Around(1, 2).Any(near => map.Contains(near) && ((Marker)map[near] is Marker.Gate or Marker.Lift));

    /// <summary>Some of the open ground a step from the walls.</summary>
    private bool IsPlaceForLitter(Cell cell) =>
        !HasOwnFloor && cell.Around(1, 1).All(plan.IsBare) && cell.Around(2, 2).Any(grid.IsWall) && Chance(0.4f);

    private void DigHoles()
    {
        Cell[] holes = [.. map.Cells.Where(IsHole)];
        IReadOnlyList<Rect> areas = map.Rectangles(holes);
        foreach (List<Rect> hole in Joined(areas))
            FillHole(hole);
        // The condition is the same for each area: a molten kit stirs all of them, any other kit
        // none.
        foreach (Rect area in areas.Where(_ => kit.IsMolten))
            Stir(area);
        foreach (Cell cell in holes)
            DressDepths(cell);
        if (kit.HasBrokenFloor)
            FrayHoles(holes);
        else
            KerbHoles(holes);
    }

    /// <summary>The areas of each hole.</summary>
    private static List<List<Rect>> Joined(IEnumerable<Rect> areas)
    {
        var holes = new List<List<Rect>>();
        foreach (Rect area in areas)
        {
            // A new area may bridge several holes found so far. If A and B lie apart and C touches
            // both, their two lists are taken out and one list of C, A and B goes in. An area that
            // touches nothing starts a hole of its own.
            List<List<Rect>> parts = holes.FindAll(hole => hole.Exists(part => part.Touches(area)));
            holes.RemoveAll(parts.Contains);
            holes.Add([area, .. parts.SelectMany(part => part)]);
        }
        return holes;
    }

    /// <summary>Each hole shows another piece of the depths, so that a row of them does not look stamped.</summary>
    private void FillHole(List<Rect> hole)
    {
        Sprite depths = kit["depths"];
        float period = DepthsCells * CellSize;
        // Flip, shade and shift are drawn once for the whole hole, so that the picture runs on
        // unbroken across the rectangles it is made of.
        bool mirrored = Chance(0.5f);
        float dimness = random.Range(0f, MostDimness);
        var paint = new Color(1 - dimness, 1 - dimness, 1 - dimness);
        Vector2 shift = new Vector2(random.Value, random.Value) * period;
        Rect whole = hole.Aggregate((all, part) => all.Union(part));
        // The shift is at most one period, so the first copy is centred no more than half a period
        // past the near edge and still covers it. With a period of 64 and a shift of 20, it is
        // centred 12 before the edge and reaches from 44 before to 20 after.
        for (float y = whole.Min.Y + shift.Y - period / 2; y < whole.Max.Y + period / 2; y += period)
        for (float x = whole.Min.X + shift.X - period / 2; x < whole.Max.X + period / 2; x += period)
            Inlay(depths, Pose(new Vector2(x, y), mirrored), hole, paint);
    }

    /// <summary>Sets hot spots wandering about in the melt.</summary>
    private void Stir(Rect area)
    {
        // A channel narrower than a hot spot gets a smaller glow, so that it does not spill far
        // over the banks.
        float width = MathF.Min(MathF.Min(area.Width, area.Height), HotSpot);
        // About one spot for every 16 units each way, but at least one: an area of 64 by 16 gets 4
        // by 1, centred at 8, 24, 40 and 56 along its length.
        Vector2 spots = Vector2.Max(Vector2.One, Vector2.Round(area.Size / (1.6f * HotSpot)));
        for (int row = 0; row < spots.Y; row++)
        for (int column = 0; column < spots.X; column++)
        {
            Vector2 place = area.Min + area.Size * (new Vector2(column, row) + new Vector2(0.5f)) / spots;
            Entity whirl = root.AddChild("Hot spot", place);
            // The glow hangs off the centre of the whirl, so turning the whirl carries it round in
            // a small circle, either way about.
            whirl.Add(new SceneryMotion { Spin = random.Range(12f, 24f) * (Chance(0.5f) ? 1 : -1) });
            whirl
                .AddChild("Glow", new(0.22f * width, 0))
                .Add(
                    new SpriteRenderer
                    {
                        Sprite = Art.Sprite("fx/glow"),
                        Size = new Vector2(width),
                        Color = kit.LampLight.Faded(0.2f),
                        Blend = Blend.Additive,
                        SortingLayer = SortingLayer.Floor,
                        SortingOrder = 1,
                    }
                );
        }
    }

    private void DressDepths(Cell cell)
    {
        // Only the rim shines, or a large pool would outshine the shots that cross it.
        bool isRim = !cell.Around(1, 1).All(IsHole);
        if (isRim)
            Fill(
                lighting,
                map.Area(cell, cell).Grown(CellSize * 1.2f),
                Paint.Additive(kit.DepthsLight),
                Art.Sprite("fx/glow")
            );
        // The bank belongs to the northern edge of a hole. Other cells may get a drift, which
        // strays less on the rim so that it keeps off the edge.
        if (!IsHole(cell.Towards(Side.North)))
            Put(floor, Any("hole#bank", 2), EdgeOf(cell, Side.North));
        else if (Chance(0.3f))
            Put(floor, Any("hole#drift", 4), map.CentreOf(cell) + random.InDisc() * (isRim ? 0.5f : 2), Chance(0.5f));
    }

    /// <summary>
    /// Sides on which a hole meets ground. Where it meets a wall there is no shore, and so neither
    /// kerb nor brink.
    /// </summary>
    private IEnumerable<Side> ShoresOf(Cell hole) =>
        Sides.All.Where(side => !IsHole(hole.Towards(side)) && !grid.IsWall(hole.Towards(side)));

    private void KerbHoles(Cell[] holes)
    {
        // Northern and southern kerbs share one facing, so the southern one is not turned upside
        // down.
        foreach (Cell cell in holes)
        foreach (Side side in ShoresOf(cell))
            floor.Add(
                kit["hole#kerb"],
                Facing(side.IsNorthOrSouth() ? Side.North : side, EdgeOf(cell, side)),
                Paint.Plain
            );

        foreach (Cell cell in holes)
        foreach (Vector2 corner in CornersOf(cell, IsHole))
            Put(floor, kit["hole#corner"], map.CentreOf(cell) + corner * HalfCell);
    }

    /// <summary>What is left of the floor overhangs each edge and cuts across the corners, so that no hole is a rectangle.</summary>
    private void FrayHoles(Cell[] holes)
    {
        // The flip comes first in the product, so it mirrors the brink about its own middle before
        // the brink is turned and moved to its edge.
        foreach (Cell cell in holes)
        foreach (Side side in ShoresOf(cell))
            floor.Add(
                Any("hole#brink", Brinks),
                Pose(Vector2.Zero, Chance(0.5f)) * Facing(side, EdgeOf(cell, side)),
                Paint.Plain
            );

        // Pairing each side with the next one clockwise visits each of the four corners once. Two
        // shores make a nook; two holes with ground diagonally between them make a spur. A
        // straight edge or a corner against a wall gets nothing.
        foreach (Cell cell in holes)
        foreach (Side side in Sides.All)
        {
            Side next = side.Clockwise();
            Cell across = cell.Towards(side).Towards(next);
            Matrix3x2 pose = Facing(side, EdgeOf(cell, side) + next.Outward() * HalfCell);
            if (ShoresOf(cell).Contains(side) && ShoresOf(cell).Contains(next))
                floor.Add(
                    Any("hole#nook", Nooks),
                    Matrix3x2.CreateScale(random.Range(1, WidestNook)) * pose,
                    Paint.Plain
                );
            else if (
                IsHole(cell.Towards(side))
                && IsHole(cell.Towards(next))
                && !IsHole(across)
                && !grid.IsWall(across)
            )
                floor.Add(kit["hole#spur"], pose, Paint.Plain);
        }
    }

    private bool IsHole(Cell cell) => map.TerrainAt(cell) == Terrain.Hole;

    /// <summary>The diagonals of a cell on which the edge of its region turns, outwards or inwards.</summary>
    private static IEnumerable<Vector2> CornersOf(Cell cell, Func<Cell, bool> inRegion) =>
        from side in Sides.All
        let first = inRegion(cell.Towards(side))
        let second = inRegion(cell.Towards(side.Clockwise()))
        where first == second && !(first && inRegion(cell.Towards(side).Towards(side.Clockwise())))
        select side.Outward() + side.Clockwise().Outward();
}
