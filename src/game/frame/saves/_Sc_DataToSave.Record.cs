namespace Korvan.Game;

public sealed partial class _Sc_DataToSave : ISaved
{
    public string nameSaveFile = NewGameName;

    /// <summary>The nanites held between runs.</summary>
    public int psymAccumulated;
    public float[] korvanExperience = new float[HeroCount];
    public int[] levelKorvans = new int[HeroCount];
    public bool[] korvansUnlocked = new bool[HeroCount];

    /// <summary>The upgrades bought, by upgrade id; see <see cref="BoughtUpgrades"/>.</summary>
    public bool[] composUpKorvan1 = new bool[UpgradeCount];
    public bool[] composUpKorvan2 = new bool[UpgradeCount];
    public bool[] composUpKorvan3 = new bool[UpgradeCount];
    public bool[] composUpKorvan4 = new bool[UpgradeCount];
    public bool[] composUpKorvan5 = new bool[UpgradeCount];

    /// <summary>The upgrades that may be bought; see <see cref="AvailableUpgrades"/>.</summary>
    public bool[] composUpAvailableKorvan1 = new bool[UpgradeCount];
    public bool[] composUpAvailableKorvan2 = new bool[UpgradeCount];
    public bool[] composUpAvailableKorvan3 = new bool[UpgradeCount];
    public bool[] composUpAvailableKorvan4 = new bool[UpgradeCount];
    public bool[] composUpAvailableKorvan5 = new bool[UpgradeCount];

    /// <summary>By hero: the extra upgrade slot of its first attack is unlocked.</summary>
    public bool[] korvanUnlockedDoubleCuTir1 = new bool[HeroCount];
    public bool[] korvanUnlockedDoubleCuTir2 = new bool[HeroCount];
    public bool hasFoundTheBlackSmithSaved;
    public float bestTime;
    public int winNumber;
    public int deathNumber;
    public int bestKillCount;
    public int bestBossKillCount;
    public int bestRoomExplored;
    public int bestKrebuks;
    public float[] biomesTimeScore = new float[BiomeCount];
    public float[] bossesTimeScore = new float[BiomeCount];
    public float totalPlayTime;
    public int playerMaxLevel;
    public int SurvivalBranchMax;
    public int AttackBranchMax;
    public int EnergyBranchMax;
    public int NanitesGathered;

    /// <summary>The deepest biome reached.</summary>
    public int templeReached = 1;

    /// <summary>The local time of the last save, as the slot menu shows it.</summary>
    public string? date;

    /// <summary>Carried through the file, and otherwise unused.</summary>
    public float TestCorruptionPlayer;
    public bool hasDoneTutorial;

    string ISaved.RecordName => "_Sc_PlayerData";

    void ISaved.VisitMembers(IMemberVisitor visitor)
    {
        visitor.Member("nameSaveFileToSave", ref nameSaveFile);
        visitor.Member("psymAccumulatedToSave", ref psymAccumulated);
        visitor.Member("korvanExperienceToSave", ref korvanExperience);
        visitor.Member("levelKorvansToSave", ref levelKorvans);
        visitor.Member("korvansUnlockedToSave", ref korvansUnlocked);
        visitor.Member("composUpKorvan1ToSave", ref composUpKorvan1);
        visitor.Member("composUpKorvan2ToSave", ref composUpKorvan2);
        visitor.Member("composUpKorvan3ToSave", ref composUpKorvan3);
        visitor.Member("composUpKorvan4ToSave", ref composUpKorvan4);
        visitor.Member("composUpKorvan5ToSave", ref composUpKorvan5);
        visitor.Member("composUpAvailableKorvan1ToSave", ref composUpAvailableKorvan1);
        visitor.Member("composUpAvailableKorvan2ToSave", ref composUpAvailableKorvan2);
        visitor.Member("composUpAvailableKorvan3ToSave", ref composUpAvailableKorvan3);
        visitor.Member("composUpAvailableKorvan4ToSave", ref composUpAvailableKorvan4);
        visitor.Member("composUpAvailableKorvan5ToSave", ref composUpAvailableKorvan5);
        visitor.Member("korvanUnlockedDoubleCuTir1ToSave", ref korvanUnlockedDoubleCuTir1);
        visitor.Member("korvanUnlockedDoubleCuTir2ToSave", ref korvanUnlockedDoubleCuTir2);
        visitor.Member("hasFoundTheBlackSmithSavedToSave", ref hasFoundTheBlackSmithSaved);
        visitor.Member("bestTimeToSave", ref bestTime);
        visitor.Member("winNumberToSave", ref winNumber);
        visitor.Member("deathNumberToSave", ref deathNumber);
        visitor.Member("bestKillCountToSave", ref bestKillCount);
        visitor.Member("bestBossKillCountToSave", ref bestBossKillCount);
        visitor.Member("bestRoomExploredToSave", ref bestRoomExplored);
        visitor.Member("bestKrebuksToSave", ref bestKrebuks);
        visitor.Member("biomesTimeScoreToSave", ref biomesTimeScore);
        visitor.Member("bossesTimeScoreToSave", ref bossesTimeScore);
        visitor.Member("totalPlayTimeToSave", ref totalPlayTime);
        visitor.Member("playerMaxLevel", ref playerMaxLevel);
        visitor.Member("SurvivalBranchMax", ref SurvivalBranchMax);
        visitor.Member("AttackBranchMax", ref AttackBranchMax);
        visitor.Member("EnergyBranchMax", ref EnergyBranchMax);
        visitor.Member("NanitesGathered", ref NanitesGathered);
        visitor.Member("templeReachedToSave", ref templeReached);
        visitor.Member("dateToSave", ref date);
        visitor.Member("TestCorruptionPlayerToSave", ref TestCorruptionPlayer);
        visitor.Member("hasDoneTutorialToSave", ref hasDoneTutorial);
    }
}
