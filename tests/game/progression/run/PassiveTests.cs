namespace Korvan.Tests;

/// <summary>Learning and forgetting passives.</summary>
public sealed class PassiveTests
{
    [Fact]
    public void PassivesAreLearntPerBranchAndForgottenWithoutLosingTheirCodes()
    {
        using var host = new Host();
        Assert.False(Passive.Has(Passive.A001));
        var attack = host.Spawn(new _Sc_playerPassivesAttack());
        var energy = host.Spawn(new _Sc_playerPassivesEnergy());
        host.Spawn(new _Sc_playerPassivesSurvival());

        attack.activateAll();
        energy.activateAll();
        Passive.Set(Passive.S014);

        Assert.Equal(
            ["A027", "A029", "E034"],
            Passive.AttackCodes.Concat(Passive.EnergyCodes).Where(code => !Passive.Has(code))
        );
        Assert.Equal(["S014"], Passive.SurvivalCodes.Where(Passive.Has));
        Assert.False(Passive.Has("A999"));

        attack.clearPassives();
        Assert.DoesNotContain(Passive.AttackCodes, Passive.Has);
        Assert.Equal(35, attack.attackPassives.Count);
    }
}
