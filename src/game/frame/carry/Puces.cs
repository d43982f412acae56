namespace Korvan.Game;

/// <summary>Every chip of each rarity, for the spawners to draw from.</summary>
public sealed class Puces : SurvivingSingleton<Puces>
{
    public List<_Sc_puceData> commonPuces = [];
    public List<_Sc_puceData> epicPuces = [];
    public List<_Sc_puceData> legendaryPuces = [];
}
