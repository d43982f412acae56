namespace Korvan.Game;

/// <summary>The lengths of an enemy's clips, by which its behaviour tree times itself.</summary>
public sealed class _Sc_animationsTime : Component
{
    public float attackTime;
    public float recoverTime;

    private float animationTime;
    private float idleTime;

    protected override void OnStart()
    {
        if (Get<Rig>() is not { } rig)
            return;
        attackTime = rig.FindClip("attack")?.Duration ?? attackTime;
        recoverTime = rig.FindClip("recover")?.Duration ?? recoverTime;
        animationTime = rig.FindClip("animation")?.Duration ?? animationTime;
        idleTime = rig.FindClip("idle")?.Duration ?? idleTime;
    }
}
