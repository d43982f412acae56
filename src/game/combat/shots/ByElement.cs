namespace Korvan.Game;

/// <summary>One value for each <see cref="Element"/>.</summary>
public readonly record struct ByElement<T>(T Plain, T Poison, T Shock)
{
    public T this[Element element] =>
        element switch
        {
            Element.Poison => Poison,
            Element.Shock => Shock,
            _ => Plain,
        };
}
