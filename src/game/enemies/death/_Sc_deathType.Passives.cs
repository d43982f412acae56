namespace Korvan.Game;

// The player's passives that act on a kill.
public sealed partial class _Sc_deathType
{
    private const float massGraveDistance = 5;
    private const float MassGraveDelay = 0.1f;

    /// <summary>The fire burst happens only when this is set.</summary>
    public Template? grenadePassiveToSpawn;
    public float grenadePassiveChanceSpawn = 10;
    public float massGraveChance = 35;
    public LayerMask massGraveLayer = LayerMask.None;
    public float macabreBombChance = 50;
    public float A042Chance = 35;
    public int E032PsymRemainNumberMin = 1;

    /// <summary>Excluded.</summary>
    public int E032PsymRemainNumberMax = 2;

    private void ApplyCorpsePassives()
    {
        if (Passive.Has(Passive.A021) && Roll.From0To99.AtMost(macabreBombChance))
            Effects.Place<_Sc_macabreBomb>(EffectTags.MacabreBomb, Position, Entity.Angle, Entity)?.manualStart();
        if (Passive.Has(Passive.E032))
            DropPsymRemains(Rng.Rules.Range(E032PsymRemainNumberMin, E032PsymRemainNumberMax));
        if (Passive.Has(Passive.S038) && _enmState is { isSlowed: true })
            Effects
                .Place(EffectTags.S038Stalactite, Position)
                ?.GetInChildren<_Sc_stalactiteLaunchArea>()
                ?.manualStart();
        if (Passive.Has(Passive.A037) && _charaHealthOpti.sharped)
            _Sc_debugMoneySpawner.instance.instantiateMoney(Position, Currency.Feraille, 1, ispinata: false);
        if (Passive.Has(Passive.A039) && _charaHealthOpti.sharped)
        {
            Effects.Place(EffectTags.A039Aoe, Position)?.GetInChildren<_Sc_A039Aoe>()?.manualStart();
            Effects.Play(EffectTags.A039Fx, Position);
        }
        if (Passive.Has(Passive.A042) && _charaHealthOpti.isPoisoned && Roll.From0To99.Below(A042Chance))
        {
            Effects.Play(EffectTags.A042Fx, Position);
            Effects.Place<_Sc_macabreBomb>(EffectTags.A042Attack, Position)?.manualStart();
        }
    }

    private void RewardKiller()
    {
        if (!_Sc_roundManager.InTutorial && !isLutin)
        {
            spawnkey();
            spawnHealthPickUp();
        }
        sendComboBonusToPlayer();
        sendEnergyToPlayer();
        resetTacticalCooldown();
        spawnGrenadePassive();
    }

    private static void sendComboBonusToPlayer()
    {
        if (Passive.Has(Passive.A004))
            Sc_Cerveau.instance.sc_player_fire.getComboBonus();
    }

    private static void sendEnergyToPlayer()
    {
        if (Passive.Has(Passive.E004))
            Sc_Cerveau.instance._sc_energieRobot.killIncrementEnergy();
    }

    private static void resetTacticalCooldown()
    {
        if (Passive.Has(Passive.A007))
            Sc_Cerveau.instance._sc_tacticalAbilityLauncher.resetCooldown();
    }

    private void spawnGrenadePassive()
    {
        if (!Passive.Has(Passive.A008) || IsOnHole() || grenadePassiveToSpawn == null)
            return;
        if (
            !Roll.From0To100.AtMost(grenadePassiveChanceSpawn)
            || PlayDropBurst(EffectTags.DeathDropFxRed) is not { } burst
        )
            return;
        var flames = burst[1];
        flames.Require<CircleCollider>().Enabled = false;
        burst.Require<_Sc_ParticleManager>().callScrrenshake();
        flames.Require<_Sc_PyromaniacEffectCollider>().activation();
    }

    private void StopSpreadingPoison() =>
        parentObject.GetInChildren<_Sc_poisonContactColl>(includeInactive: true)?.SwitchOff();

    private void RollMassGrave()
    {
        if (Passive.Has(Passive.A027) && !IsOnHole() && Roll.From0To99.AtMost(massGraveChance))
            Run(massGraveDelay());
    }

    private IEnumerator<Wait> massGraveDelay()
    {
        var grave =
            deathposition
            + AwayFrom(Vector2.UnitX)
            + AwayFrom(-Vector2.UnitX)
            + AwayFrom(Maths.Up)
            + AwayFrom(-Maths.Up);
        yield return Wait.Seconds(MassGraveDelay);
        var room = Sc_Cerveau.instance.lastTriggerSalleEnnmies;
        if (
            room != null
            && _enemySpawnSteps.spawnerParent?.Parent != null
            && room.enemyTargets.Find(CanBePulled) is { } enemy
        )
            Pull(enemy, grave);
    }

    private Vector2 AwayFrom(Vector2 side) =>
        Physics.Ray(deathposition, side, massGraveDistance, massGraveLayer).IsObstacle()
            ? -side * massGraveDistance
            : Vector2.Zero;

    private bool CanBePulled(Entity enemy) =>
        enemy != null && enemy != parentObject && enemy.ActiveInScene && !enemy.Require<_Sc_enemySpawnSteps>().isBoss;

    private void Pull(Entity enemy, Vector2 grave)
    {
        Effects.Play(EffectTags.MassGraveStart, enemy.Position)?.Get<_Sc_macabreBomb>()?.manualStart();
        Effects.Play(EffectTags.MassGraveEnd, grave)?.Get<_Sc_macabreBomb>()?.manualStart();
        Physics.Teleport(enemy, grave);
        var health = enemy.Require<_Sc_CharaHealthOpti>();
        health.launchInvincibleMassGrave();
        enemy.Require<_Sc_enemySpawnSteps>().massGravePunchScale();
        if (!enemy.DeathHandler().isSlime)
            enemy.Ticker().resetBehavior();
        health.wasMassGraved = true;
        health.massGraveSource = parentObject;
        health.massGraveValues = grave;
    }
}
