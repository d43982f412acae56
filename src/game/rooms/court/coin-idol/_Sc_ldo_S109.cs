namespace Korvan.Game;

/// <summary>The idol that pays crebuks for each shot, and nanites for the one that breaks it.</summary>
public sealed class _Sc_ldo_S109 : _Sc_ldoSpeCollScript
{
    private const int FewestHits = 5;
    private const int MostHits = 9;

    public Entity spriteTransform = null!;

    /// <summary>The seconds between two hits that count.</summary>
    public float cooldown;

    public int hitPoint = 10;

    private bool canHit = true;

    public override void onLdoSpeHit()
    {
        if (!canHit)
            return;
        Effects.Play(EffectTags.HitEnemy, spriteTransform.Position);
        canHit = false;
        Tweens.Rewind(spriteTransform);
        if (--hitPoint <= 0)
        {
            Run(deathCorou());
            return;
        }
        spriteTransform.ShakeScale(0.1f, strength: 1.5f);
        Pay(Currency.Crebuks, waves: 1);
        canHitCorou();
    }

    protected override void OnStart() => hitPoint = Rng.Rules.Range(FewestHits, MostHits + 1);

    private void canHitCorou() => RunAfter(cooldown, () => canHit = true);

    private void Pay(int currency, int waves) =>
        _Sc_debugMoneySpawner.instance.instantiateMoney(spriteTransform.Position, currency, waves);

    private IEnumerator<Wait> deathCorou()
    {
        int waves = Rng.Rules.Range(1, 3);
        spriteTransform.ShakeScale(1.25f, strength: 0.85f, vibrato: 75);
        Quake.Shake(0.85f, 2);
        yield return Wait.Seconds(1);
        Quake.Shake(0.2f, 7.5f);
        Pay(Currency.Nanites, waves);
        Effects.Play(EffectTags.DeathEnemy, spriteTransform.Position);
        Effects.Play(EffectTags.BurstImpact, spriteTransform.Position);
        Effects.Play(EffectTags.S108openGoldFx, spriteTransform.Position);
        Entity.Parent!.Destroy();
    }
}
