namespace Korvan.Game;

/// <summary>The animation states of the sign that warns of a falling weapon. In the second phase it has two figures.</summary>
public sealed class _Sc_dharuWeaponSignAnimState() : BossDriver("start", "idle", "death")
{
    public bool phase2;
    public Entity? skeletonChild2;

    public void activation(bool active)
    {
        skeletonChild?.ShowSkeleton(active);
        skeletonChild2?.ShowSkeleton(active);
    }

    public override void setanimator()
    {
        base.setanimator();
        if (phase2 && _animator != null)
            PushTo(skeletonChild2?.Get<Animator>());
    }
}
