namespace Korvan.Game;

/// <summary>The content of the live achievements file.</summary>
public sealed class _Sc_RealAchievementsData(_Sc_RealAchievementsToSave source) : SaveRecord
{
    public bool finishTutoToSaveN = source.finishTutoN;
    public bool korvanLvl5ToSaveN = source.korvanLvl5N;
    public bool korvanLvl10ToSaveN = source.korvanLvl10N;
    public bool korvanLvl15ToSaveN = source.korvanLvl15N;
    public bool korvanLvl20ToSaveN = source.korvanLvl20N;
    public int killCountToSaveN = source.killCountN;
    public bool killFirstToSaveN = source.killFirstN;
    public bool killSecondToSaveN = source.killSecondN;
    public bool killThirdToSaveN = source.killThirdN;
    public int afflictCountToSaveN = source.afflictCountN;
    public bool afflict100ToSaveN = source.afflict100N;
    public bool killVizavToSaveN = source.killVizavN;
    public bool killCloneToSaveN = source.killCloneN;
    public bool killVoredToSaveN = source.killVoredN;
    public bool killDedavuToSaveN = source.killDedavuN;
    public bool killAkruxToSaveN = source.killAkruxN;
    public bool killZibalToSaveN = source.killZibalN;
    public bool killAzimechToSaveN = source.killAzimechN;
    public bool killVirivavoToSaveN = source.killVirivavoN;
    public bool upgradWeaponLvl2ToSaveN = source.upgradWeaponLvl2N;
    public bool upgradWeaponLvl3ToSaveN = source.upgradWeaponLvl3N;
    public bool upgradWeaponLvl4ToSaveN = source.upgradWeaponLvl4N;
    public bool upgradWeaponLvl5ToSaveN = source.upgradWeaponLvl5N;
    public bool killBossWithKorvanToSaveN = source.killBossWithKorvanN;
    public int crebuksSpendCountToSaveN = source.crebuksSpendCountN;
    public bool spend1000CrebuksToSaveN = source.spend1000CrebuksN;
    public int scrapsSpendCounToSavetN = source.scrapsSpendCountN;
    public bool spend50ScrapsToSaveN = source.spend50ScrapsN;
    public int summonCountToSaveN = source.summonCountN;
    public bool summonKorvan50ToSaveN = source.summonKorvan50N;
    public int itemsBuyCountToSaveN = source.itemsBuyCountN;
    public bool buy10ItemsToSaveN = source.buy10ItemsN;
    public bool openSpeedrunDoorToSaveN = source.openSpeedrunDoorN;
    public int doorOpenedCountToSaveN = source.doorOpenedCountN;
    public bool openSpeedrunDoor10ToSaveN = source.openSpeedrunDoor10N;
    public bool endGameInXToSaveN = source.endGameInXN;
    public int survivalistCountToSaveN = source.survivalistCountN;
    public bool survivalist30pointsToSaveN = source.survivalist30pointsN;
    public int soldierCountToSaveN = source.soldierCountN;
    public bool soldier30pointsToSaveN = source.soldier30pointsN;
    public int scientistCountToSaveN = source.scientistCountN;
    public bool scientist30pointsToSaveN = source.scientist30pointsN;
    public bool platiniumToSave = source.platiniumN;

    public void CopyTo(_Sc_RealAchievementsToSave holder)
    {
        holder.finishTutoN = finishTutoToSaveN;
        holder.korvanLvl5N = korvanLvl5ToSaveN;
        holder.korvanLvl10N = korvanLvl10ToSaveN;
        holder.korvanLvl15N = korvanLvl15ToSaveN;
        holder.korvanLvl20N = korvanLvl20ToSaveN;
        holder.killCountN = killCountToSaveN;
        holder.killFirstN = killFirstToSaveN;
        holder.killSecondN = killSecondToSaveN;
        holder.killThirdN = killThirdToSaveN;
        holder.afflictCountN = afflictCountToSaveN;
        holder.afflict100N = afflict100ToSaveN;
        holder.killVizavN = killVizavToSaveN;
        holder.killCloneN = killCloneToSaveN;
        holder.killVoredN = killVoredToSaveN;
        holder.killDedavuN = killDedavuToSaveN;
        holder.killAkruxN = killAkruxToSaveN;
        holder.killZibalN = killZibalToSaveN;
        holder.killAzimechN = killAzimechToSaveN;
        holder.killVirivavoN = killVirivavoToSaveN;
        holder.upgradWeaponLvl2N = upgradWeaponLvl2ToSaveN;
        holder.upgradWeaponLvl3N = upgradWeaponLvl3ToSaveN;
        holder.upgradWeaponLvl4N = upgradWeaponLvl4ToSaveN;
        holder.upgradWeaponLvl5N = upgradWeaponLvl5ToSaveN;
        holder.killBossWithKorvanN = killBossWithKorvanToSaveN;
        holder.crebuksSpendCountN = crebuksSpendCountToSaveN;
        holder.spend1000CrebuksN = spend1000CrebuksToSaveN;
        holder.scrapsSpendCountN = scrapsSpendCounToSavetN;
        holder.spend50ScrapsN = spend50ScrapsToSaveN;
        holder.summonCountN = summonCountToSaveN;
        holder.summonKorvan50N = summonKorvan50ToSaveN;
        holder.itemsBuyCountN = itemsBuyCountToSaveN;
        holder.buy10ItemsN = buy10ItemsToSaveN;
        holder.openSpeedrunDoorN = openSpeedrunDoorToSaveN;
        holder.doorOpenedCountN = doorOpenedCountToSaveN;
        holder.openSpeedrunDoor10N = openSpeedrunDoor10ToSaveN;
        holder.endGameInXN = endGameInXToSaveN;
        holder.survivalistCountN = survivalistCountToSaveN;
        holder.survivalist30pointsN = survivalist30pointsToSaveN;
        holder.soldierCountN = soldierCountToSaveN;
        holder.soldier30pointsN = soldier30pointsToSaveN;
        holder.scientistCountN = scientistCountToSaveN;
        holder.scientist30pointsN = scientist30pointsToSaveN;
        holder.platiniumN = platiniumToSave;
    }
}
