namespace Korvan.Tools;

/// <summary>What one use of an ability deals, over its whole length, to one still enemy at the distance that suits it best.</summary>
internal static class AbilityTrial
{
    private const float LongestLife = 22;
    private const float StepSeconds = 0.1f;

    private static readonly float[] Distances = [6, 12, 19, 28];

    /// <returns>The damage, and it as a percent of a regular last-biome enemy; and the percent taken off the first boss.</returns>
    public static (float Damage, float Share, float BossShare) Of(_Sc_tacticalAbility ability, int seed)
    {
        float damage = Distances.Max(distance => OnEnemy(ability, distance, seed));
        float bossShare = damage > 0 ? Distances.Max(distance => OnBoss(ability, distance, seed)) : 0;
        float regular =
            Balance.Enemies.RegularHealth
            * Balance.Enemies.HealthFactorByBiome[^1]
            * new PlayerXP().EnemyHealthMultiplier;
        return (damage, 100 * damage / regular, bossShare);
    }

    private static float OnEnemy(_Sc_tacticalAbility ability, float distance, int seed)
    {
        using var host = new Host(seed);
        var range = new AbilityRange(host, new Vector2(distance, 0));
        return Use(host, ability, range.Enemies[0]);
    }

    private static float OnBoss(_Sc_tacticalAbility ability, float distance, int seed)
    {
        using var host = new Host(seed);
        var fight = new BossArena(host, "court/boss").Begin();
        host.Until(() => !fight.Arena.Player.PlayerStunned);
        fight.Boss.GetInChildren<BehaviourManualTick>(includeInactive: true)?.Enabled = false;
        fight.Boss.Require<BehaviourTree>().Enabled = false;
        host.MovePlayer(fight.Boss[EnemyLayout.HurtBox].Require<Collider>().Bounds.Centre - new Vector2(distance, 0));
        host.Frames();
        host.PointAt(new Vector2(distance, 0));
        host.Seconds(0.3f);
        return 100 * Use(host, ability, fight.Health) / fight.Health.MaxHealth;
    }

    private static float Use(Host host, _Sc_tacticalAbility ability, _Sc_CharaHealthOpti target)
    {
        // The detonator works only on the afflicted.
        if (ability is _Sc_detonateurAbility)
            target.Electrochoc();
        float before = target.currentHealth;
        Sc_Cerveau.instance._sc_tacticalAbilityLauncher.changeAbility(ability.Copy());
        // The sapper's dash goes the way the pilot walks.
        if (ability is _Sc_TacticalDashAbility)
            host.Walk(Vector2.UnitX);
        host.Input.Tap("Ability");
        host.Seconds(StepSeconds);
        host.Walk(Vector2.Zero);
        host.Seconds(LongestLife);
        return before - target.currentHealth;
    }
}
