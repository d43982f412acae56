namespace Korvan.Game;

/// <summary>Ties a hero to an object.</summary>
public sealed class HeroDataHolder : Component
{
    public HeroDataAsset? heroData;
}
