namespace Korvan.Game;

/// <summary>The first achievement record. It is loaded and kept, but no rule changes it.</summary>
public sealed class _Sc_AchievementsToSave()
    : AchievementHolder<_Sc_AchievementsToSave>("achievements.krvn", "_Sc_AchievementsData");
