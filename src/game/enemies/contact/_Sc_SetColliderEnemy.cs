namespace Korvan.Game;

/// <summary>Presets of the box collider on its own object. It starts with the first.</summary>
public sealed class _Sc_SetColliderEnemy : Component
{
    public List<Settings> formTable = [];

    public void setNewParametres(int desiredSettings)
    {
        if (desiredSettings < 0 || desiredSettings >= formTable.Count)
            return;
        var boxcollider = Require<BoxCollider>();
        (_, boxcollider.Offset, boxcollider.Size) = formTable[desiredSettings];
    }

    protected override void OnStart() => setNewParametres(0);

    /// <summary>One named shape.</summary>
    public sealed record Settings(string collType, Vector2 boxOffset, Vector2 boxSize);
}
