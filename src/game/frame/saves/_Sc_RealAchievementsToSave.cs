namespace Korvan.Game;

/// <summary>The live achievement counts and flags, to which <see cref="_Sc_AchievmentsManager"/> applies its rules.</summary>
/// <remarks>The numbers in some flags' names are not their thresholds.</remarks>
public sealed class _Sc_RealAchievementsToSave : Singleton<_Sc_RealAchievementsToSave>
{
    public bool finishTutoN;
    public bool korvanLvl5N;
    public bool korvanLvl10N;
    public bool korvanLvl15N;
    public bool korvanLvl20N;
    public int killCountN;
    public bool killFirstN;
    public bool killSecondN;
    public bool killThirdN;
    public int afflictCountN;
    public bool afflict100N;
    public bool killVizavN;
    public bool killCloneN;
    public bool killVoredN;
    public bool killDedavuN;
    public bool killAkruxN;
    public bool killZibalN;
    public bool killAzimechN;
    public bool killVirivavoN;
    public bool upgradWeaponLvl2N;
    public bool upgradWeaponLvl3N;
    public bool upgradWeaponLvl4N;
    public bool upgradWeaponLvl5N;
    public bool killBossWithKorvanN;
    public int crebuksSpendCountN;
    public bool spend1000CrebuksN;
    public int scrapsSpendCountN;
    public bool spend50ScrapsN;
    public int summonCountN;
    public bool summonKorvan50N;
    public int itemsBuyCountN;
    public bool buy10ItemsN;
    public bool openSpeedrunDoorN;
    public int doorOpenedCountN;
    public bool openSpeedrunDoor10N;
    public bool endGameInXN;
    public int survivalistCountN;
    public bool survivalist30pointsN;
    public int soldierCountN;
    public bool soldier30pointsN;
    public int scientistCountN;
    public bool scientist30pointsN;
    public bool platiniumN;

    public void loadAchievements() => _Sc_SaveSystem.loadRealAchi().CopyTo(this);

    public void ReadIfLate()
    {
        if (_Sc_SaveSystem.IsUnread(_Sc_SaveSystem.RealAchievementsFile))
            loadAchievements();
    }

    public void saveAchievements() => _Sc_SaveSystem.saveRealAchi(this);

    public void ResetAllValues()
    {
        new _Sc_RealAchievementsData(new()).CopyTo(this);
        saveAchievements();
    }

    protected override void OnInstanceCreated() => loadAchievements();
}
