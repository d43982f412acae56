namespace Korvan.Game;

/// <summary>Holds the place of a search for other enemies, and always fails.</summary>
public sealed class BDT_DetectEnnemies : AiCondition
{
    protected override bool Holds() => false;
}
