namespace Korvan.Game;

/// <summary>Gives a floor slab a random whole number as its red.</summary>
public sealed class _Sc_RandomColuersDalles : Component
{
    public int randomRMin;
    public int randomRmax;

    protected override void OnStart()
    {
        var objectSprite = Require<SpriteRenderer>();
        objectSprite.Color = objectSprite.Color with { R = Rng.Visual.Range(randomRMin, randomRmax), A = 1 };
    }
}
