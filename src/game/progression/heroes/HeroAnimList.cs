namespace Korvan.Game;

/// <summary>Shows one figure out of a list.</summary>
public sealed class HeroAnimList : Component
{
    public readonly List<Entity> figures = [];

    public void ShowAnim(int index)
    {
        for (int i = 0; i < figures.Count; i++)
            figures[i].Active = i == index;
    }
}
