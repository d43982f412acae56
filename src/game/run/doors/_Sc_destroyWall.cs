namespace Korvan.Game;

/// <summary>The wall before a secret room. An explosion breaks it, but not during a fight.</summary>
public sealed class _Sc_destroyWall : Component
{
    private const int AnimatedWallChild = 1;
    private const float CrumbleSeconds = 0.3f;

    /// <summary>The culling object of the secret room behind it.</summary>
    private Entity? setActiveTarget;

    private _Sc_murDestructibleAnimState _sc_murDestructibleAnimState =>
        Entity.Parent![AnimatedWallChild].Require<_Sc_murDestructibleAnimState>();

    public void addTarget(Entity target) => setActiveTarget = target;

    public void activeDestruction()
    {
        if (!Pause.Exists || Pause.instance.inCombat)
            return;
        var passage = Entity.Parent!;
        Require<BoxCollider>().Enabled = false;
        _sc_murDestructibleAnimState.destroyWallAnim();
        if (setActiveTarget != null)
        {
            setActiveTarget.Require<BoxCollider>().Enabled = true;
            var room = setActiveTarget.Require<_Sc_CullingRoom>();
            room.isSecret = false;
            room.setCulling();
            passage.Parent!.GetInChildren<_Sc_doorCulling>()?.activateSecret();
        }
        passage.Destroy(CrumbleSeconds);
    }
}
