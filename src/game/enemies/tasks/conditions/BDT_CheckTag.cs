namespace Korvan.Game;

/// <summary>Whether an object has a tag, or has not.</summary>
public sealed class BDT_CheckTag : AiCondition
{
    public Shared<Entity?> objectTocheck = new();
    public Shared<string> tagToCheck = "";
    public bool mustMactch;

    protected override bool Holds() => (objectTocheck.Value?.Tag == tagToCheck.Value) == mustMactch;

    protected override void OnReset() => objectTocheck.Value = null;
}
