namespace Korvan.Game;

/// <summary>The trigger of a slow zone, as large as its glyph. Enemies and their shots slow themselves when they enter.</summary>
public sealed class _Sc_slowZoneZone : Growing
{
    public _Sc_slowZoneAnimations _sc_slowZoneAnimations = null!;
    public Entity glyphTransform = null!;
    public Entity FxParentTransform = null!;
    public Vector2 glyphOriginalSize;
    public Vector2 triggerOriginalSize;
    public Vector2 FxParentOriginalSize;
    public _Sc_simpleAudioEvent? startSound1;
    public _Sc_simpleAudioEvent? startSound2;
    public _Sc_simpleAudioEvent? endSound;

    public float speedMalusValue;

    private float lifetimeValue;

    protected override void OnStart()
    {
        glyphTransform.Active = false;
        var _sc_slowzone = Entity.Parent!.Require<_Sc_slowZone>();
        (lifetimeValue, speedMalusValue) = (_sc_slowzone.lifetime, _sc_slowzone.speedMalus);
        _Sc_screenShakeTween.instance.Shake(0.15f, 0.5f, 25, 50);
        Require<CapsuleCollider>().Enabled = true;
        Run(Close());
        Run(Open());
    }

    protected override void Resize(float factor)
    {
        glyphTransform.LocalScale = factor * glyphOriginalSize;
        Entity.LocalScale = factor * triggerOriginalSize;
        FxParentTransform.LocalScale = factor * FxParentOriginalSize;
    }

    private IEnumerator<Wait> Open()
    {
        _sc_slowZoneAnimations.startAnim();
        yield return Wait.Seconds(0.5f);
        glyphTransform.Active = true;
        (canGrow, canShrink) = (true, false);
        startSound1.PlayAt(Position);
        startSound2.PlayAt(Position);
    }

    private IEnumerator<Wait> Close()
    {
        yield return Wait.Seconds(lifetimeValue);
        startSound1.PlayAt(Position);
        _sc_slowZoneAnimations.deathAnim();
        yield return Wait.Seconds(0.35f);
        (canGrow, canShrink) = (false, true);
        yield return Wait.Seconds(0.25f);
        Effects.PlayAt(EffectTags.TeslaEndFx, Entity);
        _Sc_screenShakeTween.instance.Shake(0.25f, 0.5f, 25, 50);
        endSound.PlayAt(Position);
        Entity.Parent!.Destroy(0.1f);
    }
}
