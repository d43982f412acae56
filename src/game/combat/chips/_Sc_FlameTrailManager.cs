namespace Korvan.Game;

/// <summary>The burning patches of flame trails. Beyond a cap, a new one replaces the oldest.</summary>
public sealed class _Sc_FlameTrailManager : Singleton<_Sc_FlameTrailManager>
{
    public readonly List<_Sc_flameTrailCollider> flameList = [];
    public int maxFlames = 50;

    public void LayFlame(Vector2 position)
    {
        if (flameList.Count >= maxFlames)
            recycledFlame();
        if (Effects.Play(EffectTags.FlameTrail, position)?.Require<_Sc_flameTrailCollider>() is not { } flame)
            return;
        updateList(add: true, flame);
        flame.ManualStart();
    }

    public void updateList(bool add, _Sc_flameTrailCollider newFlame) => flameList.SetListed(newFlame, add);

    /// <summary>Puts out the oldest patch, which frees it for reuse.</summary>
    public Entity recycledFlame()
    {
        var oldest = flameList[0];
        oldest.desactivateFlame();
        return oldest.Entity;
    }
}
