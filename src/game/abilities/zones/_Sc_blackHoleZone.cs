namespace Korvan.Game;

/// <summary>The field of a black hole, in which enemy shots bend towards the core. It also times the whole.</summary>
public sealed class _Sc_blackHoleZone : Component
{
    protected override void OnStart() => Run(Live(Entity.Parent!));

    private IEnumerator<Wait> Live(Entity parentObj)
    {
        Require<CircleCollider>().Enabled = true;
        Effects.Play(EffectTags.BlackHoleStartFx, Position);
        Effects.Play(EffectTags.BlackHoleFx, Position);
        yield return Wait.Seconds(parentObj.Require<_Sc_blackHole>().lifetime);
        Effects.Play(EffectTags.BlackHoleStartFx, Position);
        _Sc_screenShakeTween.instance.Shake(0.5f, 1, 25, 50);
        parentObj.Destroy();
    }
}
