namespace Korvan.Content;

/// <summary>Throws a damage number clear of the ones before it, and draws it over them.</summary>
public sealed class NumberFlight(Canvas canvas, float seconds) : Component
{
    private const float Fall = 1.2f;

    /// <summary>Where numbers end up, in turn: no two neighbours are near each other.</summary>
    private static readonly Vector2[] Lanes =
    [
        new(2.4f, 6),
        new(-5, 3.2f),
        new(7.4f, 1),
        new(-2.4f, 6.4f),
        new(5, 3.6f),
        new(-7.6f, 0.6f),
        new(0, 3.6f),
        new(7.2f, 6.2f),
        new(-7, 6),
    ];

    private static int thrown;

    private Vector2 goal;
    private float age;

    protected override void OnEnabled()
    {
        canvas.SortingOrder = ++thrown;
        (goal, age) = (Lanes[thrown % Lanes.Length], 0);
        Place();
    }

    protected override void OnFrame()
    {
        age += Time.Delta;
        Place();
    }

    private void Place()
    {
        float t = Math.Min(1, age / seconds);
        var flown = goal * float.Lerp(0.5f, 1, Ease.Out.At(t)) - new Vector2(0, Fall * t * t);
        // A big number is scaled up, but flies no further.
        Entity.LocalPosition = flown / Entity.Parent!.LocalScale;
    }
}
