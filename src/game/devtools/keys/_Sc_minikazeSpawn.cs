namespace Korvan.Game;

/// <summary>K spawns a copy of a template here, no more often than a cooldown allows.</summary>
public sealed class _Sc_minikazeSpawn : Component
{
    public Template miniPref = null!;
    public float cooldownSpawn;
    public bool canSpawn;

    protected override void OnFrame()
    {
        if (!canSpawn || !DebugKeys.Pressed(Key.K))
            return;
        miniPref.Spawn(Position, Entity.Angle);
        canSpawn = false;
        RunAfter(cooldownSpawn, () => canSpawn = true);
    }
}
