namespace Korvan.Game;

/// <summary>A lightning strike that shocks what it hits, so that their deaths bring further strikes.</summary>
public sealed class _Sc_ElectrochocArea : TimedArea
{
    public float damage = 1;
    public float damageDelayed = 1;
    public float delayedFxStartUp = 1;
    public float intensityBuildUp;
    public float durationBuildUp;
    public _Sc_audioEvent? electrochocSound;
    public _Sc_audioEvent? electrochocDelayedSound;

    private _Sc_CharaHealthOpti? unaffectedEnm;
    private bool isDelayed;

    public void manualStart(_Sc_CharaHealthOpti? spared, bool delayedSent, bool fromPassive)
    {
        (unaffectedEnm, isDelayed) = (spared, delayedSent);
        if (isDelayed)
        {
            electrochocDelayedSound.PlayAt(Position);
            Effects.PlayAt(
                fromPassive ? EffectTags.DelayedLightningFxStartV2 : EffectTags.DelayedLightningFxStart,
                Entity
            );
            Arm(delayedFxStartUp, fromPassive ? 0.25f : 0.5f);
            return;
        }
        electrochocSound.PlayAt(Position);
        Shake(durationBuildUp, intensityBuildUp);
        Effects.PlayAt(EffectTags.ElectrochocFx, Entity);
        Arm(startUp);
    }

    private protected override void Strike(_Sc_CharaHealthOpti enemy)
    {
        if (enemy == unaffectedEnm)
            return;
        Effects
            .Play(EffectTags.ElectrochocHitFx, enemy.HitPoint, enemy.Entity.Angle)
            ?.Get<_Sc_psymRemainsPickUp>()
            ?.manualStart(hasforce: true);
        enemy.DealDamage(Hit.Plain(isDelayed ? damageDelayed : damage));
        enemy.Electrochoc();
    }
}
