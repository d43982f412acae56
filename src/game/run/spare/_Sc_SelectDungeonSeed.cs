namespace Korvan.Game;

/// <summary>Holds seeds that a designer has noted. The generator seeds itself, so every dungeon differs.</summary>
public sealed class _Sc_SelectDungeonSeed : Component
{
    public List<int> seed = [];

    public void GetASeed() { }
}
