namespace Korvan.Game;

/// <summary>The content of the first achievements file.</summary>
public sealed class _Sc_AchievementsData(_Sc_AchievementsToSave source) : SaveRecord
{
    public bool finishTutoToSave = source.finishTuto;
    public bool korvanLvl5ToSave = source.korvanLvl5;
    public bool korvanLvl10ToSave = source.korvanLvl10;
    public bool korvanLvl15ToSave = source.korvanLvl15;
    public bool korvanLvl20ToSave = source.korvanLvl20;
    public int killCountToSave = source.killCount;
    public bool killFirstToSave = source.killFirst;
    public bool killSecondToSave = source.killSecond;
    public bool killThirdToSave = source.killThird;
    public int afflictCountToSave = source.afflictCount;
    public bool afflict100ToSave = source.afflict100;
    public bool killVizavToSave = source.killVizav;
    public bool killCloneToSave = source.killClone;
    public bool killVoredToSave = source.killVored;
    public bool killDedavuToSave = source.killDedavu;
    public bool killAkruxToSave = source.killAkrux;
    public bool killZibalToSave = source.killZibal;
    public bool killAzimechToSave = source.killAzimech;
    public bool killVirivavoToSave = source.killVirivavo;
    public bool upgradWeaponLvl2ToSave = source.upgradWeaponLvl2;
    public bool upgradWeaponLvl3ToSave = source.upgradWeaponLvl3;
    public bool upgradWeaponLvl4ToSave = source.upgradWeaponLvl4;
    public bool upgradWeaponLvl5ToSave = source.upgradWeaponLvl5;
    public bool killBossWithKorvanToSave = source.killBossWithKorvan;
    public int crebuksSpendCountToSave = source.crebuksSpendCount;
    public bool spend1000CrebuksToSave = source.spend1000Crebuks;
    public int scrapsSpendCounToSavet = source.scrapsSpendCount;
    public bool spend50ScrapsToSave = source.spend50Scraps;
    public int summonCountToSave = source.summonCount;
    public bool summonKorvan50ToSave = source.summonKorvan50;
    public int itemsBuyCountToSave = source.itemsBuyCount;
    public bool buy10ItemsToSave = source.buy10Items;
    public bool openSpeedrunDoorToSave = source.openSpeedrunDoor;
    public int doorOpenedCountToSave = source.doorOpenedCount;
    public bool openSpeedrunDoor10ToSave = source.openSpeedrunDoor10;
    public bool endGameInXToSave = source.endGameInX;
    public int survivalistCountToSave = source.survivalistCount;
    public bool survivalist30pointsToSave = source.survivalist30points;
    public int soldierCountToSave = source.soldierCount;
    public bool soldier30pointsToSave = source.soldier30points;
    public int scientistCountToSave = source.scientistCount;
    public bool scientist30pointsToSave = source.scientist30points;
    public bool platiniumToSave = source.platinium;

    public void CopyTo(_Sc_AchievementsToSave holder)
    {
        holder.finishTuto = finishTutoToSave;
        holder.korvanLvl5 = korvanLvl5ToSave;
        holder.korvanLvl10 = korvanLvl10ToSave;
        holder.korvanLvl15 = korvanLvl15ToSave;
        holder.korvanLvl20 = korvanLvl20ToSave;
        holder.killCount = killCountToSave;
        holder.killFirst = killFirstToSave;
        holder.killSecond = killSecondToSave;
        holder.killThird = killThirdToSave;
        holder.afflictCount = afflictCountToSave;
        holder.afflict100 = afflict100ToSave;
        holder.killVizav = killVizavToSave;
        holder.killClone = killCloneToSave;
        holder.killVored = killVoredToSave;
        holder.killDedavu = killDedavuToSave;
        holder.killAkrux = killAkruxToSave;
        holder.killZibal = killZibalToSave;
        holder.killAzimech = killAzimechToSave;
        holder.killVirivavo = killVirivavoToSave;
        holder.upgradWeaponLvl2 = upgradWeaponLvl2ToSave;
        holder.upgradWeaponLvl3 = upgradWeaponLvl3ToSave;
        holder.upgradWeaponLvl4 = upgradWeaponLvl4ToSave;
        holder.upgradWeaponLvl5 = upgradWeaponLvl5ToSave;
        holder.killBossWithKorvan = killBossWithKorvanToSave;
        holder.crebuksSpendCount = crebuksSpendCountToSave;
        holder.spend1000Crebuks = spend1000CrebuksToSave;
        holder.scrapsSpendCount = scrapsSpendCounToSavet;
        holder.spend50Scraps = spend50ScrapsToSave;
        holder.summonCount = summonCountToSave;
        holder.summonKorvan50 = summonKorvan50ToSave;
        holder.itemsBuyCount = itemsBuyCountToSave;
        holder.buy10Items = buy10ItemsToSave;
        holder.openSpeedrunDoor = openSpeedrunDoorToSave;
        holder.doorOpenedCount = doorOpenedCountToSave;
        holder.openSpeedrunDoor10 = openSpeedrunDoor10ToSave;
        holder.endGameInX = endGameInXToSave;
        holder.survivalistCount = survivalistCountToSave;
        holder.survivalist30points = survivalist30pointsToSave;
        holder.soldierCount = soldierCountToSave;
        holder.soldier30points = soldier30pointsToSave;
        holder.scientistCount = scientistCountToSave;
        holder.scientist30points = scientist30pointsToSave;
        holder.platinium = platiniumToSave;
    }
}
