namespace Korvan.Game;

/// <summary>The burst of a full impious charge, which charges the neighbours in turn.</summary>
public sealed class _Sc_ImpiousCollider : TimedArea
{
    public float damages = 30;
    public float impiousDamages = 5;
    public _Sc_audioEvent? necrosisSoundAsset;

    private _Sc_CharaHealthOpti? sparedEnemy;

    public _Sc_ImpiousCollider() => (startUp, lifeTime) = (0.35f, 0.2f);

    /// <param name="spared">The enemy that burst. It is hurt too, but not charged.</param>
    public void ManualStart(_Sc_CharaHealthOpti? spared)
    {
        sparedEnemy = spared;
        necrosisSoundAsset.PlayAt(Position);
        Effects.PlayAt(EffectTags.ImpiousAreaFx, Entity);
        Arm(startUp);
    }

    private protected override void Strike(_Sc_CharaHealthOpti enemy)
    {
        Effects.Play(EffectTags.ImpiousAreaHitFx, (enemy.disjointedHitSpawnPoint ?? Entity).Position, Entity.Angle);
        enemy.DealDamage(Hit.Plain(damages) with { impiousDamages = enemy == sparedEnemy ? 0 : impiousDamages });
    }
}
