namespace Korvan.Game;

/// <summary>How many enemies of one kind a tile may hold, and how many it has.</summary>
public sealed class VarianteData(string variante, int maxNumber)
{
    public readonly string variante = variante;
    public int maxNumber = maxNumber;
    public int currentNumbre;
}
