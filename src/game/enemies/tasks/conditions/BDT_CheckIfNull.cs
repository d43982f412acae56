namespace Korvan.Game;

/// <summary>Whether a variable is empty, or is not.</summary>
public sealed class BDT_CheckIfNull : AiCondition
{
    public Shared<Entity?> objectTocheck = new();
    public bool mustBeNull;

    protected override bool Holds() => (objectTocheck.Value == null) == mustBeNull;
}
