namespace Korvan.Tests;

public sealed class KorvanAttackTests
{
    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(7)]
    public void BothAttacksHurtAnEnemyAhead(int hero)
    {
        using var host = new Host();
        host.StartArena(hero: hero);
        host.BoardKorvan();
        host.Seconds(1.5f);
        foreach (var action in (string[])["Attack", "SubAttack"])
        {
            var enemy = host.SpawnDummy(Sc_Cerveau.instance.Position + new Vector2(18, 0));
            host.PointAt(new(18, 0));
            host.Input.Tap(action);
            host.Seconds(1.5f);
            Assert.True(enemy.currentHealth < enemy.MaxHealth, action);
            enemy.Entity.Active = false;
        }
    }
}
