namespace Korvan.Game;

/// <summary>Achievement counts and flags, read from their file when created.</summary>
/// <remarks>The numbers in some flags' names are not their thresholds; the names are part of the file format.</remarks>
public abstract class AchievementHolder<T>(string fileName, string recordName) : Singleton<T>, ISaved
    where T : AchievementHolder<T>, new()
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

    string ISaved.RecordName => recordName;

    public void loadAchievements() => _Sc_SaveSystem.Load((T)this, fileName);

    public void saveAchievements()
    {
        Log.Info("SaveOptions");
        _Sc_SaveSystem.Save(this, fileName);
    }

    public void ResetAllValues()
    {
        SaveRecord.Of(new T()).CopyTo(this);
        saveAchievements();
    }

    void ISaved.VisitMembers(IMemberVisitor visitor)
    {
        visitor.Member(MemberName("finishTutoToSave"), ref finishTuto);
        visitor.Member(MemberName("korvanLvl5ToSave"), ref korvanLvl5);
        visitor.Member(MemberName("korvanLvl10ToSave"), ref korvanLvl10);
        visitor.Member(MemberName("korvanLvl15ToSave"), ref korvanLvl15);
        visitor.Member(MemberName("korvanLvl20ToSave"), ref korvanLvl20);
        visitor.Member(MemberName("killCountToSave"), ref killCount);
        visitor.Member(MemberName("killFirstToSave"), ref killFirst);
        visitor.Member(MemberName("killSecondToSave"), ref killSecond);
        visitor.Member(MemberName("killThirdToSave"), ref killThird);
        visitor.Member(MemberName("afflictCountToSave"), ref afflictCount);
        visitor.Member(MemberName("afflict100ToSave"), ref afflict100);
        visitor.Member(MemberName("killVizavToSave"), ref killVizav);
        visitor.Member(MemberName("killCloneToSave"), ref killClone);
        visitor.Member(MemberName("killVoredToSave"), ref killVored);
        visitor.Member(MemberName("killDedavuToSave"), ref killDedavu);
        visitor.Member(MemberName("killAkruxToSave"), ref killAkrux);
        visitor.Member(MemberName("killZibalToSave"), ref killZibal);
        visitor.Member(MemberName("killAzimechToSave"), ref killAzimech);
        visitor.Member(MemberName("killVirivavoToSave"), ref killVirivavo);
        visitor.Member(MemberName("upgradWeaponLvl2ToSave"), ref upgradWeaponLvl2);
        visitor.Member(MemberName("upgradWeaponLvl3ToSave"), ref upgradWeaponLvl3);
        visitor.Member(MemberName("upgradWeaponLvl4ToSave"), ref upgradWeaponLvl4);
        visitor.Member(MemberName("upgradWeaponLvl5ToSave"), ref upgradWeaponLvl5);
        visitor.Member(MemberName("killBossWithKorvanToSave"), ref killBossWithKorvan);
        visitor.Member(MemberName("crebuksSpendCountToSave"), ref crebuksSpendCount);
        visitor.Member(MemberName("spend1000CrebuksToSave"), ref spend1000Crebuks);
        visitor.Member(MemberName("scrapsSpendCounToSavet"), ref scrapsSpendCount);
        visitor.Member(MemberName("spend50ScrapsToSave"), ref spend50Scraps);
        visitor.Member(MemberName("summonCountToSave"), ref summonCount);
        visitor.Member(MemberName("summonKorvan50ToSave"), ref summonKorvan50);
        visitor.Member(MemberName("itemsBuyCountToSave"), ref itemsBuyCount);
        visitor.Member(MemberName("buy10ItemsToSave"), ref buy10Items);
        visitor.Member(MemberName("openSpeedrunDoorToSave"), ref openSpeedrunDoor);
        visitor.Member(MemberName("doorOpenedCountToSave"), ref doorOpenedCount);
        visitor.Member(MemberName("openSpeedrunDoor10ToSave"), ref openSpeedrunDoor10);
        visitor.Member(MemberName("endGameInXToSave"), ref endGameInX);
        visitor.Member(MemberName("survivalistCountToSave"), ref survivalistCount);
        visitor.Member(MemberName("survivalist30pointsToSave"), ref survivalist30points);
        visitor.Member(MemberName("soldierCountToSave"), ref soldierCount);
        visitor.Member(MemberName("soldier30pointsToSave"), ref soldier30points);
        visitor.Member(MemberName("scientistCountToSave"), ref scientistCount);
        visitor.Member(MemberName("scientist30pointsToSave"), ref scientist30points);
        visitor.Member("platiniumToSave", ref platinium);
    }

    /// <summary>How this holder's file spells a member.</summary>
    protected virtual string MemberName(string name) => name;

    protected override void OnInstanceCreated() => loadAchievements();
}
