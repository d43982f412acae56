namespace Korvan.Content;

public sealed partial class RoomScenery
{
    /// <summary>The distance aimed at between two pilasters.</summary>
    private const float BayWidth = 22;
    private const float PilasterWidth = 5;
    private const float DoorFrameOverhang = 4.5f;
    private const float FeatureHeight = 6;
    private const float LampHeight = 6.5f;
    private const float NicheLedge = 2.2f;
    private const float PatchStrength = 0.3f;
    private const float CornerShade = 0.6f;

    /// <summary>The pictures of a low wall in each of its sizes.</summary>
    private static readonly string[] LowWallLooks = ["a", "b", "c"];

    private readonly List<string> featureDeck = [];
    private int baysBeforeNiche = Rng.Visual.Range(0, 3);

    /// <summary>The bays of a north wall that is the room's own: a boss's likeness, or the keeper's stall and stock.</summary>
    private string?[]? NorthWall =>
        plan.Kind switch
        {
            RoomKind.Boss => [null, "wall-shrine", null],
            RoomKind.Shop => ["wall-wares", "wall-stall", "wall-wares"],
            _ => null,
        };

    private void DressWalls()
    {
        foreach (Cell first in grid.Cells().Where(cell => IsRoomFace(cell) && !IsRoomFace(cell.Towards(Side.West))))
        {
            Cell last = first;
            while (IsRoomFace(last.Towards(Side.East)))
                last = last.Towards(Side.East);
            DressFace(first, last);
        }
    }

    private bool IsRoomFace(Cell cell) => grid.IsFoot(cell) && map.Contains(cell.Towards(Side.South));

    /// <summary>Divides a stretch of wall into bays. Lamps flank the door, and the corners are left dark.</summary>
    private void DressFace(Cell first, Cell last)
    {
        Rect area = map.Area(first, last);
        bool doorLeft = grid.IsPassage(first.Towards(Side.West)),
            doorRight = grid.IsPassage(last.Towards(Side.East));
        float left = area.Min.X + (doorLeft ? DoorFrameOverhang + PilasterWidth / 2 : 0);
        float right = area.Max.X - (doorRight ? DoorFrameOverhang + PilasterWidth / 2 : 0);
        if (right - left < PilasterWidth / 2)
            return;

        string?[]? ownBays = first.Row < 0 ? NorthWall : null;
        int bays = ownBays?.Length ?? Math.Max(1, Maths.Round((right - left) / BayWidth));
        float width = (right - left) / bays;
        bool HasPilaster(int index) => index == 0 ? doorLeft : index < bays || doorRight;
        float Margin(int index) => HasPilaster(index) ? PilasterWidth / 2 : 0;

        for (int i = 0; i < bays; i++)
        {
            if (ownBays?[i] is { } picture)
                Put(masonry, kit[picture], new Vector2(left + (i + 0.5f) * width, area.Min.Y), mirrored: i > bays / 2);
            else
                FillBay(left + i * width + Margin(i), left + (i + 1) * width - Margin(i + 1), area.Min.Y);
        }

        foreach (int i in Enumerable.Range(0, bays + 1).Where(HasPilaster))
        {
            var foot = new Vector2(left + i * width, area.Min.Y);
            Put(masonry, kit["pilaster"], foot - new Vector2(0, 0.7f));
            LightCap(Rect.Around(foot + new Vector2(0, CapHeight), new Vector2(PilasterWidth, CapDepth)));
            if (!IsBehindFurniture(foot, PilasterWidth))
                root.AddChild(Scenery.WallLamp(kit, foot, LampHeight * Maths.Up));
        }
    }

    private void FillBay(float left, float right, float foot)
    {
        Sprite banner = kit["banner"];
        float room = right - left,
            middle = (left + right) / 2,
            side = Chance(0.5f) ? 1 : -1;
        if (IsBehindFurniture(new Vector2(middle, foot), 2.2f * CellSize))
        {
            foreach (float x in (float[])[left + banner.Size.X, right - banner.Size.X])
                if (room > 3 * CellSize && !IsBehindFurniture(new Vector2(x, foot), 2 * CellSize))
                    Hang(x, foot);
            return;
        }
        if (fillNiche != null && room >= kit["wall-niche"].Size.X && baysBeforeNiche-- == 0)
        {
            Put(masonry, kit["wall-niche"], new Vector2(middle, foot));
            fillNiche(new Vector2(middle, foot + NicheLedge));
        }
        else if (room > 2 * CellSize && DrawFeature(room) is { } feature)
        {
            // What the feature leaves free at one end takes a banner or a hanging, never both.
            float spare = room - Art.Sprite(feature).Size.X;
            bool paired = spare >= banner.Size.X;
            SetFeature(feature, new Vector2(middle + (paired ? side * banner.Size.X / 2 : 0), foot + FeatureHeight));
            if (paired)
                Hang(middle - side * (room / 2 - (spare + banner.Size.X) / 4), foot);
        }
        else if (room >= banner.Size.X * 1.5f)
        {
            Hang(middle, foot);
        }
    }

    /// <summary>What hung there would seem to sit on a statue's head, or to burn in a brazier.</summary>
    private bool IsBehindFurniture(Vector2 foot, float width)
    {
        bool Hides(Marker marker, float cells) =>
            plan[marker].Any(Rect.Around(foot, new Vector2(width, 2 * cells * CellSize)).Contains);
        return Hides(Marker.Statue, 2) || Hides(Marker.Landmark, 2) || Hides(Marker.Brazier, 1);
    }

    private void Hang(float x, float foot)
    {
        if (Chance(0.5f))
            Put(masonry, kit["banner"], new Vector2(x, foot + 11));
        else
            Put(masonry, Art.Sprite(kit.Hanging), new Vector2(x, foot + 12.4f), Chance(0.5f), random.Range(0.8f, 1));
    }

    /// <summary>Deals the features like cards, so that none comes twice before the others have had their turn.</summary>
    private string? DrawFeature(float room)
    {
        bool Fits(string picture) => Art.Sprite(picture).Size.X <= room;

        if (featureDeck.Count <= 1 && !featureDeck.Any(Fits))
        {
            featureDeck.AddRange(kit.WallFeatures.Except(featureDeck));
            random.Shuffle(featureDeck);
        }
        string? feature = featureDeck.Find(Fits);
        if (feature != null)
            featureDeck.Remove(feature);
        return feature;
    }

    private void SetFeature(string picture, Vector2 place)
    {
        if (Art.Sheet(picture).FindPart("wheel") is not { } wheel)
        {
            Put(masonry, Art.Sprite(picture), place);
            return;
        }
        Put(masonry, Art.Sprite($"{picture}#housing"), place);
        Entity turning = root.AddChild("Wheel", place);
        turning.Add(
            new SpriteRenderer
            {
                Sprite = wheel.Sprite,
                SortingLayer = SortingLayer.Walls,
                SortingOrder = 2,
            }
        );
        turning.Add(new SceneryMotion { Spin = random.Range(-40f, -20f) });
    }

    private void Furnish()
    {
        foreach (Vector2 place in plan.FeetOf(Marker.Column))
            root.AddChild(Scenery.TallProp(Art.Sprite(kit.Column), place));
        foreach (Vector2 place in plan.FeetOf(Marker.Statue))
            root.AddChild(Scenery.Statue(kit, place));
        foreach (Vector2 place in plan.FeetOf(Marker.Landmark))
            root.AddChild(Scenery.Landmark(kit, place));
        foreach (Vector2 place in plan.FeetOf(Marker.Brazier))
            root.AddChild(Scenery.Brazier(kit, place));
        foreach (Vector2 place in plan[Marker.SetPiece])
            LightShaft.FallOn(root.AddChild("Shaft", place), kit.Sunlight, width: 17, strength: 0.85f);
        foreach (Vector2 place in plan[Marker.ShopSlot])
            LightShaft.FallOn(root.AddChild("Shaft", place), kit.Sunlight, width: 8, strength: 0.5f);
    }

    /// <summary>Pieces that touch are all of one look, so that they make one wall.</summary>
    private void SetLowWalls()
    {
        Rect[] pieces = [.. LowWalls.Pieces(map)];
        string commonLook = random.Pick(LowWallLooks);
        foreach (Rect piece in pieces)
        {
            Vector2 foot = LowWalls.FootOf(piece);
            Rect shadow = Rect.Around(foot + new Vector2(0.5f, -0.4f), new Vector2(1.3f * piece.Width + 1.5f, 6));
            Fill(floor, shadow, Color.White, Art.Sprite("fx/shadow"));

            Vector2 cells = piece.Size / CellSize;
            Sprite Picture(string look) => kit[$"blocks#{look}-{Maths.Round(cells.X)}x{Maths.Round(cells.Y)}"];
            Entity block = root.AddChild("Block", foot);
            block.Add(new SpriteRenderer { Sprite = Picture(commonLook), Color = kit.FurnitureTint });
            block.Add(
                new _Sc_randomSprites
                {
                    isRandom = !pieces.Any(other => other != piece && other.Touches(piece)),
                    spriteTable =
                    [
                        .. LowWallLooks.Select(look => new _Sc_randomSprites.RandomSprite(look, Picture(look))),
                    ],
                }
            );
        }
    }

    /// <summary>Dark corners, and cool light in the two quarters that the daylight misses.</summary>
    private void ModelFloor()
    {
        Sprite glow = Art.Sprite("fx/glow");
        foreach (Side side in Sides.All)
        {
            Vector2 corner = (side.Outward() + side.Clockwise().Outward()) * map.Size / 2;
            Fill(lighting, Rect.Around(corner, new Vector2(44, 34)), Ink.WithAlpha(CornerShade), glow);
        }
        foreach (Vector2 share in (Vector2[])[new(0.27f, 0.2f), new(-0.27f, -0.22f)])
            Fill(lighting, Rect.Around(share * map.Size, 0.6f * map.Size), Paint.Additive(kit.Sheen), glow);
    }

    private void LetLightIn()
    {
        var air = root.AddChild("Air")
            .Emit(
                "mote",
                kit.Motes,
                new Emitter
                {
                    Rate = 4,
                    Lifetime = (3, 6),
                    Area = map.Size,
                    Size = (0.3f, 0.6f),
                    Speed = (0.3f, 1.2f),
                    Rise = kit.MoteRise,
                    Blend = Blend.Additive,
                    AlphaOverLife = LifeCurve.Swell,
                }
            );
        air[0].Add(new _Sc_CustomParticleCulling { cullingRadius = map.Size.Length() / 2 });
        root.Add(
            new Light
            {
                Color = kit.Daylight,
                Radius = map.Size.X * 0.68f,
                Squash = map.Size.Y / map.Size.X * 1.2f,
            }
        );
        ModelFloor();
        root.Add(new GoldenHour(map.Size));
        foreach (Doorway doorway in grid.Open)
        {
            Rect mouth = Rect.Around(doorway.Joint, new Vector2(Doorway.Width * 2));
            Fill(lighting, mouth, Paint.Additive(kit.Daylight.Faded(0.3f)), Art.Sprite("fx/glow"));
        }

        // The shafts end in one patch of light, and a second lies across the room from it.
        var top = new Vector2(random.Range(-0.46f, -0.36f) * map.Size.X, map.Size.Y / 2 + CapHeight);
        Vector2 patch = top + new Vector2(20, -32);
        Vector2 across = new Vector2(0.28f, -0.22f) * map.Size;
        foreach (Vector2 place in (Vector2[])[patch, across])
            lighting.Add(kit["daylight"], Pose(place), Paint.Additive(kit.Sunlight.WithAlpha(PatchStrength)));
        LightShaft.FallOn(root.AddChild("Shaft", across), kit.Sunlight, width: 20, strength: 0.4f);

        SpriteField shafts = Field(SortingLayer.Foreground);
        foreach ((float offset, float width) in ((float, float)[])[(0, 7), (10, 12)])
        {
            var slant =
                Matrix3x2.CreateRotation(LightShaft.Slant) * Matrix3x2.CreateTranslation(top + new Vector2(offset, 0));
            shafts.Add(
                Art.Sprite("fx/sunbeam"),
                new Rect(-width / 2, -50, width, 56),
                DrawList.Whole,
                slant,
                Paint.Additive(kit.Shafts)
            );
        }
    }
}
