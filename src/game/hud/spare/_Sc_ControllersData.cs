namespace Korvan.Game;

/// <summary>A list of pictures of controllers.</summary>
public sealed class _Sc_ControllersData
{
    public List<Sprite> contollerSpriteList = [];

    public IReadOnlyList<Sprite> ContollerSpriteList => contollerSpriteList;
}
