namespace Korvan.Tests;

/// <summary>An upgrade reuses a chip's effect, which is not worth the same on every attack.</summary>
public sealed class UpgradeEffectTests
{
    private const float Seconds = 5.5f;
    private const float FromTheWall = 31;

    private static readonly Vector2[] Crowd = [new(17, 0), new(26, 0), new(24, 9), new(22, -9), new(12, 5)];

    public static TheoryData<int, int> Attacks =>
        [.. Heroes.All.SelectMany(hero => new[] { (hero.HeroId, 0), (hero.HeroId, 1) })];

    [Theory]
    [MemberData(nameof(Attacks))]
    public void EveryUpgradeMakesItsOwnAttackDoMore(int heroId, int attack)
    {
        var bare = Fire(heroId, attack, upgradeId: null);

        var useless = Heroes
            .All[heroId]
            .ComposUpTirTable.Where((_, number) => Heroes.AttackOf(number) == attack)
            .Where(upgrade => !Fire(heroId, attack, upgrade.id).Exceeds(bare))
            .Select(upgrade => upgrade.id);

        Assert.Empty(useless.ToList());
    }

    /// <summary>Fires at a crowd in the open, and then at one before a wall.</summary>
    private static Outcome Fire(int heroId, int attack, string? upgradeId)
    {
        using var host = new Host();
        var range = new FiringRange(host, SelectionPerso.FirstSelectionId + heroId);
        host.BoardKorvan();
        host.Seconds(0.8f);
        if (upgradeId != null)
            _Sc_ComposUpList.instance.updateNewComposUpList(upgradeId, add: true);
        _Sc_ComposUpList.instance.loopThrougPickedComposUp();
        var wall = Physics.Ray(Vector2.Zero, new(1, 0), 200, Masks.Walls).Point;

        var open = FireFrom(new(FromTheWall / 2 - wall.X, 0), range, attack);
        var walled = FireFrom(new(wall.X - FromTheWall, 0), range, attack);
        return new(
            open.Damage + walled.Damage,
            open.AfflictedFrames + walled.AfflictedFrames,
            open.ShotFrames + walled.ShotFrames,
            open.ClearedTheShot
        );
    }

    /// <summary>The crowd has a boss and an enemy's shot in it. The aim wanders, and the rolls get luckier.</summary>
    private static Outcome FireFrom(Vector2 place, FiringRange range, int attack)
    {
        var (host, hub) = (range.Host, range.Hub);
        host.MovePlayer(place);
        host.Seconds(0.5f);
        var targets = Crowd.Select(offset => range.Target(place.X + offset.X, offset.Y, health: 1e5f)).ToList();
        targets[1].isBoss = true;
        var threat = FiringRange.FireAtPlayer(place + new Vector2(10, 1));
        threat.bulletSpeed = 0;
        var (start, afflicted, flying, cleared) = (Time.Now, 0, 0, false);
        for (var time = 0f; time < Seconds; time = Time.Now - start)
        {
            Rng.Rules.Pinned = time < 2 ? 0.24f : 0.1f;
            host.PointAt(
                targets[0].Position - hub.Gun.Position + new Vector2(0, attack == 0 ? 16 * MathF.Sin(2 * time) : 0)
            );
            host.Frames();
            if (attack == 0)
                hub.FireButtonDown();
            else
                hub.SubFireButtonDown();
            afflicted += targets.Sum(Afflictions);
            flying += FiringRange.LiveShots.Count();
            cleared |= time < 1 && !threat.Entity.Active;
        }
        targets.ForEach(target => target.Entity.Active = false);
        return new(targets.Sum(FiringRange.Lost), afflicted, flying, cleared);
    }

    private static int Afflictions(_Sc_CharaHealthOpti target) =>
        int.PopCount((int)target.CurrentAfflictions)
        + (target.isRadioactive ? 1 : 0)
        + (target.StunState!.isStun ? 1 : 0);

    /// <summary>What an attack did, to compare with and without an upgrade.</summary>
    private readonly record struct Outcome(float Damage, int AfflictedFrames, int ShotFrames, bool ClearedTheShot)
    {
        public bool Exceeds(Outcome other) =>
            Damage > 1.03f * other.Damage
            || AfflictedFrames > other.AfflictedFrames
            || ShotFrames > 1.03f * other.ShotFrames
            || (ClearedTheShot && !other.ClearedTheShot);
    }
}
