namespace Korvan.Game;

/// <summary>Shows how far the run got.</summary>
public sealed class _Sc_gameOverBiomeInfos : Singleton<_Sc_gameOverBiomeInfos>
{
    public _Sc_LoadTextlanguage biomeName = null!;
    public Image barreProgression = null!;

    /// <summary>For each biome, its look while still ahead and once reached.</summary>
    public readonly List<(Entity Ahead, Entity Reached)> squares = [];

    public void getInfos(string nameKey, float biomeNumber)
    {
        biomeName.setText(nameKey);
        barreProgression.Fill = (biomeNumber + 1) / _Sc_DataToSave.BiomeCount;
        for (int i = 0; i < squares.Count; i++)
        {
            squares[i].Ahead.Active = i > biomeNumber;
            squares[i].Reached.Active = i <= biomeNumber;
        }
    }
}
