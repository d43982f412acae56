namespace Korvan.Game;

/// <summary>Gives its renderer one of several pictures, each as likely as the next.</summary>
public sealed class _Sc_randomSprites : Component
{
    public List<RandomSprite> spriteTable = [];
    public bool isRandom;

    protected override void OnStart()
    {
        if (isRandom)
            Require<SpriteRenderer>().Sprite = Rng.Visual.Pick(spriteTable).sprite;
    }

    /// <summary>One of the pictures.</summary>
    public sealed record RandomSprite(string nameType, Sprite sprite);
}
