namespace Korvan.Game;

/// <summary>Holds the place of a search for a way to flee, and always fails.</summary>
public sealed class BDT_FleeObject : AiCondition
{
    protected override bool Holds() => false;
}
