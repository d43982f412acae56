namespace Korvan.Game;

/// <summary>Four quick slashes, each of which hits every enemy in its circle.</summary>
public sealed class _Sc_A039Aoe : Component
{
    private const int Slashes = 4;

    public float damage;
    public float slashInterval;
    public float sharpDamage = 1;
    public bool hasStun;
    public float stunTime = 3;
    public _Sc_audioEvent? slashSoundAsset;

    public void manualStart()
    {
        StopAll();
        Run(AoeStart());
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Layer != Layers.EnemyTrigger)
            return;
        var slash = Hit.Plain(damage) with { isStun = hasStun, stunTime = stunTime, sharpDamages = sharpDamage };
        if (other.Entity.Tag == Tags.HandBox)
        {
            var hand = other.Require<_Sc_VeruvuHandHealthData>();
            hand.damageHand(damage * hand.damageMultiplicator, isDot: false, hasStun, crit: true);
            hand._bossHealth?.DealDamage(slash);
        }
        else if (other.OnParent<_Sc_CharaHealthOpti>() is { } enemy)
        {
            enemy.DealDamage(slash);
            if (hasStun)
                enemy.Stun(stunTime);
        }
    }

    private IEnumerator<Wait> AoeStart()
    {
        var damageColl = Require<CircleCollider>();
        _Sc_screenShakeTween.instance.Shake(0.1f, 2.5f, fadeOUt: false);
        for (int i = 0; i < Slashes; i++)
        {
            // Off and on again makes everyone inside enter anew.
            damageColl.Enabled = false;
            damageColl.Enabled = true;
            slashSoundAsset.PlayAt(Position);
            yield return Wait.Seconds(slashInterval);
        }
        damageColl.Enabled = false;
        Entity.Active = false;
    }
}
