namespace Korvan.Content;

/// <summary>Puts the parts of progression where they live: with the app, in the biome scene and on the player.</summary>
public static class Progression
{
    public static void AddServices(Entity scene)
    {
        scene.AddChild("Run statistics").Add<Sc_EndStats>();
        scene
            .AddChild("Korvan experience")
            .Add(
                new _Sc_KorvansExperience
                {
                    killValue = Balance.Mastery.PerKill,
                    timeValue = Balance.Mastery.PerSecondInKorvan,
                }
            );
        scene
            .AddChild("Upgrades")
            .Add(
                new _Sc_ComposUpList
                {
                    ComposUpTir1Table = Heroes.UpgradesOf(attack: 0),
                    ComposUpTir2Table = Heroes.UpgradesOf(attack: 1),
                }
            );
    }

    public static void AddTo(Entity scene)
    {
        var pools = scene.AddChild("Passive pools");
        pools.Add(new _Sc_survivalList { Offers = Passives.Of(Passive.SurvivalBranch) });
        pools.Add(new _Sc_attackList { Offers = Passives.Of(Passive.AttackBranch) });
        pools.Add(new _Sc_energyList { Offers = Passives.Of(Passive.EnergyBranch) });
        pools.Add(new _Sc_nullPassiveHolder { nullPassive = Passives.None });
        PassiveScreen.AddTo(scene);
        EndScreen.AddTo(scene);
        RewardScreen.AddTo(scene);
    }

    public static void AddProgression(this Entity player)
    {
        player.Add<_Sc_playerPassivesSurvival>();
        player.Add<_Sc_playerPassivesAttack>();
        player.Add<_Sc_playerPassivesEnergy>();
        player.Add(
            new _Sc_playerPassiveStats
            {
                damageBonus = Balance.Weapons.DamagePerAttackPassive,
                energyBonus = (int)Balance.Energy.DrainSavedPerPassive,
            }
        );
        player.Add(
            new _Sc_playerExperience
            {
                levelUpSound = Sounds.LevelUp,
                levelUpEndSound = Sounds.RewardCountEnd,
                gainXpSound = Sounds.ExperienceGain,
                levelUpDial = PilotLines.LevelUp,
            }
        );
        player.Add(
            new _Sc_LevelUpFeeadbackScript
            {
                unlockSurvivalPassiveSound = Sounds.SurvivalLearn,
                unlockAttackPassiveSound = Sounds.AttackLearn,
                unlockEnergyPassiveSound = Sounds.EnergyLearn,
            }
        );
    }
}
