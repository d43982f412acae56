namespace Korvan.Game;

/// <summary>Turns reported events into achievement counts and flags. It sits beside the live record.</summary>
public sealed class _Sc_AchievmentsManager : Singleton<_Sc_AchievmentsManager>
{
    private const int FirstKills = 500;
    private const int SecondKills = 1000;
    private const int ThirdKills = 2000;
    private const int Afflictions = 200;
    private const int Crebuks = 5000;
    private const int Scrap = 100;
    private const int Summons = 50;
    private const int Purchases = 30;
    private const int BranchPoints = 30;
    private const int SpeedrunDoors = 10;
    private const float FastRunSeconds = 1800;

    public bool achievmentsAreActive;

    /// <summary>Asks for one save at the next frame.</summary>
    public bool quicksave;

    private _Sc_RealAchievementsToSave record = null!;

    /// <summary>Reports an event, if there is a manager to hear it.</summary>
    public static void Report(Achievement achievement, float value = 0)
    {
        if (Exists)
            instance.checkAchievement((int)achievement, value);
    }

    /// <summary>Counts an event that comes too often to write a file for. The next report saves it.</summary>
    public static void Tally(Achievement achievement)
    {
        if (Exists && instance.achievmentsAreActive)
            instance.Apply(achievement, 0);
    }

    /// <summary>Applies the rule of an <see cref="Achievement"/> and saves, whatever the rule did.</summary>
    public void checkAchievement(int succesId, float variantValue)
    {
        if (!achievmentsAreActive)
            return;
        Apply((Achievement)succesId, variantValue);
        record.saveAchievements();
    }

    protected override void OnInstanceCreated() => record = Require<_Sc_RealAchievementsToSave>();

    protected override void OnFrame()
    {
        if (!quicksave)
            return;
        quicksave = false;
        record.saveAchievements();
    }

    private void Apply(Achievement achievement, float value)
    {
        switch (achievement)
        {
            case Achievement.TutorialFinished:
                record.finishTuto = true;
                break;
            case Achievement.KorvanRank:
                record.korvanLvl5 |= value == 0;
                record.korvanLvl10 |= value == 1;
                record.korvanLvl15 |= value == 2;
                record.korvanLvl20 |= value == 3;
                break;
            case Achievement.Kills:
                record.killCount += value <= 0 ? 1 : (int)value;
                record.killFirst |= record.killCount >= FirstKills;
                record.killSecond |= record.killCount >= SecondKills;
                record.killThird |= record.killCount >= ThirdKills;
                break;
            case Achievement.Affliction:
                record.afflict100 |= ++record.afflictCount >= Afflictions;
                break;
            case Achievement.BossKilled:
                record.killVizav |= value == 0;
                record.killClone |= value == 1;
                record.killVored |= value == 2;
                record.killDedavu |= value == 3;
                record.killAkrux |= value == 4;
                record.killZibal |= value == 5;
                record.killAzimech |= value == 6;
                record.killVirivavo |= value == 7;
                break;
            case Achievement.BossKilledAsKorvan:
                record.killBossWithKorvan = true;
                break;
            case Achievement.CrebuksSpent:
                record.spend1000Crebuks |= (record.crebuksSpendCount += (int)value) >= Crebuks;
                break;
            case Achievement.ScrapSpent:
                record.spend50Scraps |= (record.scrapsSpendCount += (int)value) >= Scrap;
                break;
            case Achievement.KorvanSummoned:
                record.summonKorvan50 |= ++record.summonCount >= Summons;
                break;
            case Achievement.ItemBought:
                record.buy10Items |= ++record.itemsBuyCount >= Purchases;
                break;
            case Achievement.WeaponUpgraded:
                record.upgradWeaponLvl2 |= value == 0;
                record.upgradWeaponLvl3 |= value == 1;
                record.upgradWeaponLvl4 |= value == 2;
                record.upgradWeaponLvl5 |= value == 3;
                break;
            case Achievement.PassivePoint when value == Passive.SurvivalBranch:
                record.survivalist30points |= ++record.survivalistCount >= BranchPoints;
                break;
            case Achievement.PassivePoint when value == Passive.AttackBranch:
                record.soldier30points |= ++record.soldierCount >= BranchPoints;
                break;
            case Achievement.PassivePoint when value == Passive.EnergyBranch:
                record.scientist30points |= ++record.scientistCount >= BranchPoints;
                break;
            case Achievement.SpeedrunDoorOpened:
                record.openSpeedrunDoor = true;
                break;
            case Achievement.SpeedrunDoorCounted:
                record.openSpeedrunDoor10 |= ++record.doorOpenedCount >= SpeedrunDoors;
                break;
            case Achievement.GameFinished:
                record.endGameInX |= value <= FastRunSeconds;
                break;
        }
    }
}
