namespace Korvan.Game;

/// <summary>The animation states of one of Vored's fallen weapons, which also quivers when it is hit.</summary>
public sealed class _Sc_dharuWeaponChuteAnimState() : BossDriver("chute", "idle", "fade", "anim")
{
    public const int FirstSkeletonChild = 4;

    /// <summary>The scale that each of the three weapons is given when it is chosen.</summary>
    public static readonly IReadOnlyList<float> SkeletonScales = [7, 6, 7.5f];

    public Vector2 punch;
    public float punchDuration = 0.1f;
    public int punchVibe = 10;
    public float punchElastic = 1;
    public float shakeStrenght = 0.1f;
    public int shakeVibe = 10;
    public float shakeRandomness = 90;

    /// <summary>Takes one of the three weapons. Any other number keeps the current one.</summary>
    public void getSkeleton(int type)
    {
        if (type >= 0 && type < SkeletonScales.Count)
        {
            var weapon = Entity[FirstSkeletonChild + type];
            weapon.LocalScale = new(SkeletonScales[type]);
            Bind(weapon);
        }
        skeletonChild?.LocalPosition = Vector2.Zero;
        EndFlash();
    }

    public void stopTween()
    {
        Tweens.Kill(skeletonChild);
        isHit = false;
    }

    protected override void OnFlash()
    {
        skeletonChild?.PunchScale(punch, punchDuration, punchVibe, punchElastic);
        skeletonChild?.ShakePosition(punchDuration, shakeStrenght, shakeVibe, shakeRandomness);
    }
}
