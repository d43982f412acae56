namespace Korvan.Game;

/// <summary>The poisonous blast of a corrupted explosion, which hurts the pilot after a short warning.</summary>
public sealed class _Sc_CorruptedArea : Component, IEnemyHazard
{
    public const float Warning = 0.3f;

    private const float ArmedTime = 0.5f;

    /// <summary>A harmless cloud that lasts <see cref="lifeTime"/>, instead of a blast.</summary>
    public bool hasLifeTime;
    public float lifeTime;

    private PilotHit hit;

    public _Sc_CharaHealthOpti? Attacker => hit.enemyHealthScript;

    private Collider _coll => Require<Collider>();

    public void setStats(bool dotBonus, float dotDamagesBonus, float dotDurationBonus, _Sc_CharaHealthOpti? _source)
    {
        hit = new()
        {
            isDot = dotBonus,
            dotDamages = dotDamagesBonus,
            dotDuration = dotDurationBonus,
            enemyHealthScript = _source,
        };
        _coll.Enabled = false;
    }

    public void ManualStart()
    {
        StopAll();
        if (!hasLifeTime)
        {
            Run(Blast());
            return;
        }
        RunAfter(lifeTime, () => Entity.Active = false);
        Effects.Play(EffectTags.CorruptedExplo, Position);
    }

    protected override void OnTriggerEnter(Collider other) => this.HurtPilot(other, hit);

    private IEnumerator<Wait> Blast()
    {
        yield return Wait.Seconds(Warning);
        _Sc_screenShakeTween.instance.Shake(0.12f, 2, vibrato: 7, fadeOUt: false, shakeTrueCam: true);
        _coll.Enabled = true;
        yield return Wait.Seconds(ArmedTime);
        _coll.Enabled = false;
    }
}
