/*
 * Shows each hit on the decoy for a quarter of a second and adds its damage to damageTaken, a
 * running total that nothing here compares with a limit. DealDamage starts any damage over time,
 * which then reschedules itself.
 */
namespace Korvan.Game;

/// <summary>Lets a decoy flinch under the shots that it absorbs. They never end it.</summary>
public sealed class _Sc_leurreVie : Component
{
    private const int SkeletonChild = 3;

    public float damageTaken;

    public void DealDamage(float damage, bool isDot, float dotDamage, float dotTime)
    {
        ShowHit(true);
        CallLater(0.25f, resetHitBool);
        Tweens.Rewind(Entity);
        Entity.ShakeScale(0.25f, 1.75f, 25);
        Entity.ShakePosition(0.25f, 0.75f, 50);
        Effects.Play(EffectTags.HitEnemy, Position);
        damageTaken += damage;
        if (isDot)
            DealDot(dotDamage, dotTime);
    }

    public void DealDot(float dotDamage, float dotTime)
    {
        damageTaken += dotDamage;
        // The first tick lands at once, so a dotTime of 3 gives three ticks, at 0, 1 and 2
        // seconds.
        if (dotTime > 1)
            RunAfter(1, () => DealDot(dotDamage, dotTime - 1));
    }

    public void resetHitBool() => ShowHit(false);

    private void ShowHit(bool isHit)
    {
        Entity.GetInChildren<Animator>()?.SetBool("hit", isHit);
        Entity[SkeletonChild].Require<Rig>().SetSkin(isHit ? "HIT" : "Base");
    }
}
