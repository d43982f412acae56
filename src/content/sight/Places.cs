namespace Korvan.Content;

/// <summary>Where a thing can be, the best place first. It leaves one only for another where it hides clearly less.</summary>
/// <param name="at">The box that it takes at each.</param>
/// <param name="go">Puts it into such a box.</param>
public sealed class Places(int count, Func<int, Rect> at, Action<Rect> go)
{
    private int current = -1;

    /// <summary>What a place must save, as an area, to be worth the leap from another. With almost none, any that is free will do.</summary>
    public float Inertia { get; init; } = 0.01f;

    /// <summary>What each place must save over the one before it.</summary>
    public float Step { get; init; }

    /// <summary>The box of a size that lies next to a thing, towards a side of it or a corner.</summary>
    public static Rect Beside(Rect thing, Vector2 side, Vector2 size, float gap) =>
        Rect.Around(thing.Centre + side * (thing.Size / 2 + new Vector2(gap) + size / 2), size);

    /// <summary>Makes it choose afresh.</summary>
    public void Forget() => current = -1;

    /// <param name="hidden">How much it would hide in a box, as an area.</param>
    public void Choose(Func<Rect, float> hidden)
    {
        var (best, least, chosen) = (default(Rect), float.PositiveInfinity, current);
        for (int place = 0; place < count; place++)
        {
            var box = at(place);
            float cost = hidden(box) + place * Step - (place == current ? Inertia : 0);
            if (cost < least)
                (best, least, chosen) = (box, cost, place);
        }
        current = chosen;
        go(best);
    }
}
