namespace Korvan.Game;

/// <summary>Gives its sprite a random opacity.</summary>
public sealed class _Sc_spriteRandomAlpha : Component
{
    public float minAlpha;
    public float maxAlpha = 1;

    public void manualStart()
    {
        var mySprite = Require<SpriteRenderer>();
        mySprite.Color = mySprite.Color.WithAlpha(Rng.Visual.Range(minAlpha, maxAlpha));
    }

    protected override void OnStart() => manualStart();
}
