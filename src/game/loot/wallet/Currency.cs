namespace Korvan.Game;

/// <summary>The kinds of money, as the drop spawner and the money texts number them.</summary>
public static class Currency
{
    public const int Crebuks = 0;
    public const int Nanites = 1;
    public const int Feraille = 2;
}
