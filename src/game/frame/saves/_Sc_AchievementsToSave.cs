namespace Korvan.Game;

/// <summary>The first set of achievement counts and flags. It is loaded and kept, but no rule changes it.</summary>
public sealed class _Sc_AchievementsToSave : Singleton<_Sc_AchievementsToSave>
{
    public bool finishTuto;
    public bool korvanLvl5;
    public bool korvanLvl10;
    public bool korvanLvl15;
    public bool korvanLvl20;
    public int killCount;
    public bool killFirst;
    public bool killSecond;
    public bool killThird;
    public int afflictCount;
    public bool afflict100;
    public bool killVizav;
    public bool killClone;
    public bool killVored;
    public bool killDedavu;
    public bool killAkrux;
    public bool killZibal;
    public bool killAzimech;
    public bool killVirivavo;
    public bool upgradWeaponLvl2;
    public bool upgradWeaponLvl3;
    public bool upgradWeaponLvl4;
    public bool upgradWeaponLvl5;
    public bool killBossWithKorvan;
    public int crebuksSpendCount;
    public bool spend1000Crebuks;
    public int scrapsSpendCount;
    public bool spend50Scraps;
    public int summonCount;
    public bool summonKorvan50;
    public int itemsBuyCount;
    public bool buy10Items;
    public bool openSpeedrunDoor;
    public int doorOpenedCount;
    public bool openSpeedrunDoor10;
    public bool endGameInX;
    public int survivalistCount;
    public bool survivalist30points;
    public int soldierCount;
    public bool soldier30points;
    public int scientistCount;
    public bool scientist30points;
    public bool platinium;

    public void loadAchievements() => _Sc_SaveSystem.loadAchievements().CopyTo(this);

    public void saveAchievements() => _Sc_SaveSystem.saveAchievements(this);

    public void ResetAllValues()
    {
        new _Sc_AchievementsData(new()).CopyTo(this);
        saveAchievements();
    }

    protected override void OnInstanceCreated() => loadAchievements();
}
