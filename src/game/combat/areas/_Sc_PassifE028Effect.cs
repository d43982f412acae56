namespace Korvan.Game;

/// <summary>The aura of a shielded pilot, which strikes every enemy inside with lightning at intervals.</summary>
public sealed class _Sc_PassifE028Effect : Singleton<_Sc_PassifE028Effect>
{
    public float lightningInterval = 1;

    /// <summary>The damage for each shield.</summary>
    public float baseDamages = 10;

    public readonly List<_Sc_CharaHealthOpti> enemyList = [];
    public bool canRun;

    private float damages;

    private readonly List<_Sc_CharaHealthOpti> sweep = [];
    private Sc_Switch? playerSwitch;

    public void Activation(bool activate, Sc_Switch? switchSent)
    {
        (canRun, playerSwitch) = (activate, switchSent);
        Require<CircleCollider>().Enabled = activate;
        StopAll();
        if (activate)
            Run(lightningCoroutine());
        else
            removeAll();
    }

    public void updateDamages(float shieldNumber) => damages = baseDamages * shieldNumber;

    public void forceRemoveEnem(_Sc_CharaHealthOpti sentEnm) => enemyList.Remove(sentEnm);

    public void removeAll() => enemyList.Clear();

    protected override void OnFrame()
    {
        if (canRun && playerSwitch != null)
            Position = playerSwitch.Entity[PlayerLayout.Pilot].Position;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.IsEnemyHurtBox(out var enemy))
            enemyList.SetListed(enemy, true);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.IsEnemyHurtBox(out var enemy))
            enemyList.Remove(enemy);
    }

    private IEnumerator<Wait> lightningCoroutine()
    {
        while (canRun)
        {
            yield return Wait.Seconds(lightningInterval);
            if (playerSwitch != null && playerSwitch.IsPilot)
                Sweep();
        }
    }

    private void Sweep()
    {
        // A strike can kill, and the dead leave the list.
        sweep.AddRange(enemyList);
        foreach (var enemy in sweep)
            if (enemy != null && enemyList.Contains(enemy))
                Strike(enemy);
        sweep.Clear();
        if (enemyList.Count > 0)
            _Sc_screenShakeTween.instance.Shake(0.1f, 0.3f, vibrato: 10);
    }

    private void Strike(_Sc_CharaHealthOpti enemy)
    {
        if (enemy.currentHealth > 0 && enemy.State is not { isCharmed: true, gotCharmed: true })
            Effects
                .Place<_Sc_PassifE028EclairShape>(EffectTags.E028Fx, Position)
                ?.manualStart(Entity, enemy.personalMark ?? enemy.Entity);
        enemy.Electrochoc();
        enemy.DealDamage(Hit.Plain(damages));
    }
}
