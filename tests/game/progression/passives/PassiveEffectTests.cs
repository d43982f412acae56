namespace Korvan.Tests;

/// <summary>
/// Plays one scene in a real fight without a passive and again with it, and expects more of what the passive promises.
/// Passives whose figures are tested beside their rules are not repeated here.
/// </summary>
public sealed class PassiveEffectTests
{
    private static readonly Hit Poison = Hit.Plain(0) with { isDot = true, dotDamages = 1, dotDuration = 20 };
    private static readonly Hit Cut = Hit.Plain(0) with { sharpDamages = 1 };

    private static readonly Dictionary<string, Func<Fight, float>> Promises = new()
    {
        [Passive.S001] = fight => fight.Slay().Count<_Sc_HealthPack>(),
        [Passive.S005] = fight => fight.Harm(),
        [Passive.S014] = fight => fight.Touch().Pilot.CurrentHealth,
        [Passive.S016] = fight => fight.DashThrough().Coins(),
        [Passive.S017] = fight => fight.DashPast().Harm(seconds: 6),
        [Passive.S019] = fight => fight.Slay(enemy => enemy.DealDamage(Poison)).Pilot.currentShield,
        [Passive.S021] = fight => fight.Harm(),
        [Passive.S033] = fight => fight.Hurt().Touch().Enemy.State!.isSlowed ? 1 : 0,
        [Passive.S035] = fight => fight.RecycleAKey().Coins(),
        [Passive.S036] = fight => fight.UpgradeTheWeapon(),
        [Passive.S038] = fight => fight.Slay(enemy => enemy.Slow(2, 5), apart: 9).Harm(seconds: 4),
        [Passive.S039] = fight => fight.SlowAWalker(),
        [Passive.S040] = fight => fight.DashThrough().Shoot().freezeTime,
        [Passive.S041] = fight => fight.DashBesideAShot(),

        [Passive.A003] = fight => fight.DashThrough().Shoot().damage,
        [Passive.A004] = fight => fight.Slay().Shoot().damage,
        [Passive.A007] = fight => fight.UseAbility().Slay().Hub._sc_tacticalAbilityLauncher.isReady ? 1 : 0,
        [Passive.A008] = fight => fight.Slay().Harm(),
        [Passive.A011] = fight => fight.DashIntoAShot(),
        [Passive.A013] = fight => fight.Touch().Harm(),
        [Passive.A018] = fight => fight.Strike(Poison, times: 9).currentDotStack,
        [Passive.A031] = fight => fight.Wait(6).DashAtTheEnemy().Harm(),
        [Passive.A034] = fight => fight.PoisonANeighbour().Harm(),
        [Passive.A035] = fight => fight.ChargeAShield().Harm(),
        [Passive.A037] = fight => fight.Slay(enemy => enemy.DealDamage(Cut)).Coins(),
        [Passive.A039] = fight => fight.Slay(enemy => enemy.DealDamage(Cut)).Harm(),
        [Passive.A041] = fight => fight.UseAbility().Count<_Sc_pistolBullet>(),

        [Passive.E004] = fight => fight.Board().Slay().Energy,
        [Passive.E013] = fight => fight.UseAbility().Energy,
        [Passive.E014] = fight => fight.Rolling(0.15f).Slay().Count<_Sc_energiePack>(),
        [Passive.E015] = fight => fight.Energy,
        [Passive.E019] = fight => fight.SweepAShot().Count<_Sc_psymRemainsPickUp>(),
        [Passive.E023] = fight => fight.Board().Alight().Shoot().damage,
        [Passive.E026] = fight => fight.DashPast().Harm(),
        [Passive.E027] = fight => fight.Knowing(Passive.E007).ChargeAShield().Harm(),
        [Passive.E030] = fight => fight.OnShieldsAlone().AddEnemy(new(-20, 0)).isShocked ? 1 : 0,
        [Passive.E031] = fight => fight.ChargeAShield().Harm(),
        [Passive.E032] = fight => fight.Slay().Count<_Sc_psymRemainsPickUp>(),
        [Passive.E033] = fight => fight.DropAnOrb().Wait(3).Energy,
        [Passive.E034] = fight => fight.Slay(enemy => enemy.Electrochoc()).Harm(seconds: 4),
    };

    public static TheoryData<string> Codes => [.. Promises.Keys];

    [Theory]
    [MemberData(nameof(Codes))]
    public void APassiveKeepsItsPromise(string code)
    {
        float Play(string? learnt)
        {
            using var host = new Host();
            return Promises[code](new Fight(host, learnt));
        }

        var (without, with) = (Play(learnt: null), Play(code));
        Assert.True(with > without, $"{with} with it, {without} without.");
    }

    /// <summary>A fight against one sturdy enemy that stands still beside the pilot, in which every chance comes true.</summary>
    private sealed class Fight
    {
        private static readonly Vector2 Beside = new(8, 0);

        private readonly Host host;
        private readonly Arena arena;

        public Fight(Host host, string? learnt)
        {
            this.host = host;
            arena = host.StartArena(biome: 0, "fight-hall", enter: false);
            if (Passives.All.SingleOrDefault(passive => passive.passiveRef == learnt) is { } passive)
                Hub._sc_playerPassiveStats.unlockPassive(passive.branch, passive.passiveRef, isForced: true);
            arena.Enter();
            Rolling(0);
            Enemy = AddEnemy(Beside);
        }

        public _Sc_CharaHealthOpti Enemy { get; }

        public Sc_Cerveau Hub => arena.Player;

        public _Sc_piloteHealth Pilot => Hub._sc_piloteHealth;

        public float Energy => _Sc_energieRobot.currentEnergy;

        public _Sc_CharaHealthOpti AddEnemy(Vector2 offset) => arena.AddEnemy(Roster.Kiln, offset, awake: false);

        public int Count<T>()
            where T : Component => Scene.All<T>().Count;

        public int Coins() => Count<_Sc_moneyPickUp>() + _Sc_moneyManager.instance.crebuksCount;

        /// <summary>What the enemy has lost after a while.</summary>
        public float Harm(float seconds = 2) => FiringRange.Lost(Wait(seconds).Enemy);

        public ShotStats Shoot()
        {
            var before = Scene.All<_Sc_pistolBullet>();
            Hub.sc_fire.shootBullets(1);
            return Scene.All<_Sc_pistolBullet>().Except(before).Single().Stats;
        }

        public Fight Wait(float seconds) => After(() => host.Seconds(seconds));

        public Fight Rolling(float share) => After(() => Rng.Rules.Pinned = share);

        public Fight Knowing(string code) => After(() => Passive.Set(code));

        public Fight Hurt() => After(() => Pilot.DealDamage());

        public Fight Board() => After(host.BoardKorvan).After(() => _Sc_energieRobot.currentEnergy /= 2);

        public Fight Alight() => After(() => host.Until(() => Hub.sc_switch.canSwitch)).After(Hub.SwitchButtonDown);

        public Fight OnShieldsAlone() => After(() => (Pilot.CurrentHealth, Pilot.currentShield) = (0, 1));

        public Fight Touch() => After(() => host.MovePlayer(Enemy.Position)).Wait(0.1f);

        public Fight DashThrough() => Dash(Beside).Wait(0.3f);

        public Fight DashPast() => After(() => host.MovePlayer(Enemy.Position - new Vector2(5.5f, 0))).Dash(-Beside);

        public Fight DashAtTheEnemy() => After(() => host.MovePlayer(Enemy.Position - 4 * Beside)).Dash(Beside);

        public Fight DropAnOrb() => After(() => _Sc_psymRemainsPickUp.Drop(Hub.Position - 3 * Beside, hasforce: false));

        public Fight PoisonANeighbour() => After(() => AddEnemy(Beside + new Vector2(2, 0)).DealDamage(Poison));

        public _Sc_CharaHealthOpti Strike(Hit hit, int times)
        {
            for (var strike = 0; strike < times; strike++)
                Enemy.DealDamage(hit);
            return Enemy;
        }

        /// <summary>Kills a second enemy, next to the first.</summary>
        public Fight Slay(Action<_Sc_CharaHealthOpti>? afflict = null, float apart = 5)
        {
            var victim = AddEnemy(Beside + new Vector2(apart, 0));
            afflict?.Invoke(victim);
            victim.DealDamage(Hit.Plain(victim.MaxHealth));
            return Wait(0.1f);
        }

        public Fight UseAbility()
        {
            var ability = AbilityBook.Named("sapper-dash").Copy();
            ability.abilityCooldown = 60;
            Hub._sc_tacticalAbilityLauncher.changeAbility(ability);
            return After(Hub.AbilityButtonDown);
        }

        public Fight ChargeAShield()
        {
            _Sc_energieRobot.currentEnergy = Hub._sc_energieRobot.shieldCost;
            return After(Hub.ShieldButtonDown);
        }

        public Fight RecycleAKey()
        {
            Loot.Place(EffectTags.KeyPickUp, Hub.Position);
            return Wait(1).After(Hub.RecycleButtonDown).Wait(0.1f);
        }

        public Fight SweepAShot()
        {
            FiringRange.FireAtPlayer(Hub.Position - 3 * Beside);
            return Board().Wait(0.5f);
        }

        /// <returns>1 if the shot is gone.</returns>
        public int DashIntoAShot() => DashAndWatch(FiringRange.FireAtPlayer(Hub.Position - 2 * Beside), 0.3f);

        /// <returns>1 if the shot is gone.</returns>
        public int DashBesideAShot()
        {
            var shot = FiringRange.FireAtPlayer(Hub.Position + new Vector2(-20, 6));
            shot.bulletSpeed = 0;
            return DashAndWatch(shot, 0.9f);
        }

        /// <returns>The chips that the weapon has afterwards.</returns>
        public int UpgradeTheWeapon()
        {
            var bench = Stations.UpgradeBench.Spawn(Hub.Position).GetInChildren<_Sc_interact_weaponUpgrade>()!;
            _Sc_moneyManager.instance.crebuksCount = 9000;
            Rolling(0.3f).After(bench.Interact).After(() => bench.checkPuceSlotLock(fromButton: true)).Wait(1);
            return Sc_ChipSlots.instance.PucesList.Count(chip => chip != null);
        }

        /// <returns>The health that it loses.</returns>
        public float SlowAWalker()
        {
            Rng.Rules.Pinned = null;
            var walker = arena.AddEnemy(Roster.Cantor, -4 * Beside);
            walker.Slow(2, 5);
            Wait(5);
            return FiringRange.Lost(walker);
        }

        private int DashAndWatch(_Sc_pistolBullet shot, float seconds)
        {
            Dash(-Beside).Wait(seconds);
            return shot.isDying || !shot.Entity.Active ? 1 : 0;
        }

        private Fight Dash(Vector2 direction) => After(() => Hub.DashButtonDown(direction));

        private Fight After(Action step)
        {
            step();
            return this;
        }
    }
}
