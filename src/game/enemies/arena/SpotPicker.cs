namespace Korvan.Game;

/// <summary>Finds free spots in a rectangle around its object.</summary>
public abstract class SpotPicker : Component
{
    /// <summary>Half the rectangle's width.</summary>
    public float xInterval;

    /// <summary>Half the rectangle's height.</summary>
    public float yInterval;

    /// <summary>A spot is taken when a collider with this tag or the next is within <see cref="radiusSphere"/>.</summary>
    public string? tagToDetect;
    public string? tagToDetect2;
    public float radiusSphere = 1;

    private readonly List<Collider> hitColliders = [];

    protected Vector2 AnySpot() =>
        Position + new Vector2(Rng.Rules.Range(-xInterval, xInterval), Rng.Rules.Range(-yInterval, yInterval));

    public bool SomeOneIsAlreadyThere(Vector2 spot)
    {
        Physics.OverlapCircle(spot, radiusSphere, hitColliders, LayerMask.All);
        foreach (var collider in hitColliders)
        {
            if (collider.Entity.Tag == tagToDetect || collider.Entity.Tag == tagToDetect2)
                return true;
        }
        return false;
    }

    /// <summary>Each taken spot costs a retry. With none left, the spot stands even if it is taken.</summary>
    protected Vector2 PickSpot(ref int retries)
    {
        while (true)
        {
            var spot = AnySpot();
            if (retries <= 0 || !SomeOneIsAlreadyThere(spot))
                return spot;
            retries--;
        }
    }
}
