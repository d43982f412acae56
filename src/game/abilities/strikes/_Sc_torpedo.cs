namespace Korvan.Game;

/// <summary>A strike on a marked spot, the player's or an enemy's. The enemies that it touches read their hit here.</summary>
public sealed class _Sc_torpedo : Growing
{
    private const float PlayerStrikeSeconds = 0.45f;
    private const float EnemyStrikeSeconds = 0.2f;

    public float lifeTime = 0.2f;
    public float enmLifeTime = 0.2f;
    public float startUpTime;
    public Vector2 originalSize;
    public Vector2 originalSizeGlyph;

    public float damage;
    public bool canDot;
    public float dotDamage;
    public float dotDuration;
    public bool canStun;
    public float stunTime;
    public float useNumberBonusDamage;
    public float useNumberBonusSize;
    public bool isEnm;

    protected override float ShrinkHaste => 1.25f;

    private Entity Strike => Entity[0];

    private Entity Glyph => Entity[2];

    public void setstats(
        float damage,
        bool canDot,
        float dotDamage,
        float dotDuration,
        bool canStun,
        float stunTime,
        float bonusDamage,
        float bonusSize
    )
    {
        (this.damage, this.canDot, this.dotDamage, this.dotDuration) = (damage, canDot, dotDamage, dotDuration);
        (this.canStun, this.stunTime) = (canStun, stunTime);
        (useNumberBonusDamage, useNumberBonusSize) = (bonusDamage, bonusSize);
    }

    public void manualStart(bool fromEnm)
    {
        isEnm = fromEnm;
        Strike.Tag = fromEnm ? Tags.Untagged : Tags.Torpedo;
        Strike.Require<_Sc_PerpetuousHitBox>().canDealDamage = fromEnm;
        Glyph.LocalScale = originalSizeGlyph;
        (currentGrowTime, canGrow, canShrink) = (0, true, false);
        StopAll();
        Run(Live(Glyph.Require<_Sc_droneShieldGlyphAnimations>(), Strike.Require<CircleCollider>()));
    }

    protected override void Resize(float factor)
    {
        Strike[0].LocalScale = factor * originalSize;
        if (canShrink)
            Glyph.LocalScale = factor * originalSizeGlyph;
    }

    private IEnumerator<Wait> Live(_Sc_droneShieldGlyphAnimations _sc_glyphAnim, CircleCollider hitBox)
    {
        hitBox.Enabled = false;
        _sc_glyphAnim.startAnim();
        Effects.Play(isEnm ? EffectTags.EnmTorpedoStartUpFx : EffectTags.TorpedoStartUpFx, Position);
        yield return Wait.Seconds(startUpTime);
        Effects.Play(isEnm ? EffectTags.EnmTorpedoStrikeFx : EffectTags.TorpedoStrikeFx, Position);
        _Sc_screenShakeTween.instance.Shake(0.12f, 3, 10, fadeOUt: false);
        hitBox.Enabled = true;
        yield return Wait.Seconds(isEnm ? EnemyStrikeSeconds : PlayerStrikeSeconds);
        _sc_glyphAnim.deathAnim();
        canShrink = true;
        yield return Wait.Seconds(isEnm ? enmLifeTime : lifeTime - PlayerStrikeSeconds);
        hitBox.Enabled = false;
        yield return Wait.Seconds(0.25f);
        Entity.Active = false;
    }
}
