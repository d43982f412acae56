namespace Korvan.Game;

/// <summary>The events that count towards achievements, each with the value that is reported with it.</summary>
public enum Achievement
{
    TutorialFinished,

    /// <summary>The rank: 0 to 3 for the levels 5, 10, 15 and 20.</summary>
    KorvanRank,

    /// <summary>How many; 0 counts as one.</summary>
    Kills,

    /// <summary>An enemy died with an affliction on it.</summary>
    Affliction,

    /// <summary>Which one: a <see cref="SlainBoss"/>.</summary>
    BossKilled,
    BossKilledAsKorvan,

    /// <summary>The amount.</summary>
    CrebuksSpent,

    /// <summary>The amount.</summary>
    ScrapSpent,
    KorvanSummoned,
    ItemBought,

    /// <summary>0 to 3 for the levels 2 to 5.</summary>
    WeaponUpgraded,

    /// <summary>The branch: 0 survival, 1 attack, 2 energy.</summary>
    PassivePoint,

    /// <summary>Sets the flag of a first speedrun door.</summary>
    SpeedrunDoorOpened,

    /// <summary>Counts towards the flag of ten speedrun doors.</summary>
    SpeedrunDoorCounted,

    /// <summary>The run's time in seconds.</summary>
    GameFinished,
}
