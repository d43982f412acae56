namespace Korvan.Tests;

/// <summary>What must hold for every tactical ability.</summary>
public sealed class EveryAbilityTests : AbilityTest
{
    private const float LongestLife = 22;

    private static readonly Vector2[] EnemyPlaces = [new(9, 0), new(19, 0), new(28, 0)];

    public static TheoryData<string> Ids => [.. AbilityBook.All.Select(AbilityBook.IdOf)];

    [Theory]
    [MemberData(nameof(Ids))]
    public void ItIsPickedUpWorksEndsAndWorksAgain(string id)
    {
        var range = new AbilityRange(host, EnemyPlaces);
        var held = range.PickUp(AbilityBook.Named(id));
        Assert.Equal(id, AbilityBook.IdOf(held));
        range.Launcher.ctReloadUtilisation(2);

        for (int round = 0; round < 2; round++)
        {
            host.MovePlayer(range.Home);
            foreach (var (enemy, place) in range.Enemies.Zip(EnemyPlaces))
                enemy.Entity.Position = range.Home + place;
            range.Aim(Vector2.UnitX);
            var hasWorked = Prepare(range, id);
            int uses = held.abilityNumberOfUse;

            range.Launch();
            host.Walk(Vector2.Zero);
            Assert.Equal(id == "endless-grenade" ? uses : uses - 1, held.abilityNumberOfUse);
            Assert.False(range.Launcher.isReady);
            host.Until(hasWorked, description: $"{id} works in round {round}");
            host.Seconds(LongestLife);
            AssertOver(range, id);
        }
    }

    [Fact]
    public void NoneFailsAgainstAWallInAnEmptyRoom()
    {
        var range = new AbilityRange(host);
        var wall = Physics.Ray(range.Home + new Vector2(0, 12), Vector2.UnitX, mask: Masks.Walls);
        host.MovePlayer(wall.Point - new Vector2(Balance.Pilot.HitRadius + 0.1f, 0));
        range.Aim(Vector2.UnitX);
        LaunchAll(range, pause: 0.2f);
        host.Seconds(LongestLife);
        Assert.Empty(host.TakeErrors());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void NoneFailsJustBeforeADeathOrANewBiome(bool dies)
    {
        var range = new AbilityRange(host, EnemyPlaces);
        LaunchAll(range, pause: 0);
        if (dies)
        {
            Pilot.KillChara();
            Assert.True(Pilot.isDead);
        }
        else
            host.LoadBiome(1);
        host.Seconds(LongestLife);
        Assert.Empty(host.TakeErrors());
    }

    private void LaunchAll(AbilityRange range, float pause)
    {
        foreach (var ability in AbilityBook.All.Append(AbilityBook.Revival))
        {
            range.Launcher.changeAbility(ability.Copy());
            range.Launcher.launchAbility();
            host.Seconds(pause);
        }
    }

    private Func<bool> Prepare(AbilityRange range, string id)
    {
        var (near, dealt) = (range.Enemies[0], range.DamageDealt);
        Pilot.CurrentHealth = 3;
        switch (id)
        {
            case "repair-kit" or "spring":
                return () => Pilot.CurrentHealth > 3;
            case "dewfall" or "dew-scarabs":
                return () => Scene.Find<_Sc_healZone>() != null;
            case "star":
                return () => Pilot.invincibilityStar;
            case "decoy":
                return () => near.Entity.GetInChildren<_Sc_Bamboozled>()!.isBambozled;
            case "hourglass":
                return () => near.Require<_Sc_EnemyState>().isSlowed;
            case "lockpick":
                var chest = Chests.Locked.Spawn(range.Home - new Vector2(4, 0)).GetInChildren<_Sc_Chest>()!;
                host.Seconds(1.5f);
                return () => chest.alreadyOpen;
            case "dome" or "black-hole" or "siphon" or "mirror" or "burst-orb":
                // Left alone, it would pass the pilot and still be in flight when time is up.
                var shot = FireEnemyShot(range.Home + new Vector2(14, 4), speed: 2.5f);
                return () => !shot.Entity.Active;
            case "totem":
                // A charm shields its victim from the blow that brings it.
                Assert.False(near.State!.invincibleFromCharm);
                return () => range.DamageDealt > dealt || near.State.invincibleFromCharm;
            case "skyfall" or "firefall":
                // They fall at random and may all miss, so an enemy stands under one until it is hurt.
                var place = near.Position;
                return () =>
                {
                    bool isHurt = range.DamageDealt > dealt;
                    near.Entity.Position = !isHurt && Scene.Find<_Sc_missile>() is { } meteor ? meteor.Position : place;
                    return isHurt;
                };
            case "pylon":
                near.Entity.Position = range.Home + new Vector2(6, 0);
                host.Seconds(1);
                break;
            case "detonator":
                near.Electrochoc();
                break;
            case "sapper-dash":
                host.Walk(Vector2.UnitX);
                host.Frames(2);
                break;
        }
        return () => range.DamageDealt > dealt;
    }

    private void AssertOver(AbilityRange range, string id)
    {
        Assert.True(range.Launcher.isReady);
        Assert.False(Pilot.invincibilityStar || Pilot.isInAoeHeal);
        Assert.Empty(Scene.All<_Sc_abilityGetInfo>());
        Assert.Empty(Scene.All<Growing>());
        Assert.Empty(Scene.All<_Sc_pistolBullet>());
        Assert.DoesNotContain(Scene.All<Explosive>(), left => left is not _Sc_mine);
        Assert.DoesNotContain(
            range.Enemies,
            enemy => enemy.isInAoeDmg || enemy.isAlreadyInArc || enemy.Require<_Sc_EnemyState>().isSlowed
        );
        Assert.DoesNotContain(
            range.Enemies,
            enemy => enemy.Entity.GetInChildren<_Sc_Bamboozled>()!.leurretarget != null
        );

        // Bleeding, which a knife or a totem may cause, outlasts what caused it.
        float dealt = range.DamageDealt;
        host.Seconds(1.5f);
        Assert.True(range.DamageDealt == dealt || range.Enemies.Any(enemy => enemy.sharped), $"{id} goes on hurting");
    }
}
