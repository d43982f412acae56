namespace Korvan.Game;

/// <summary>The live achievement record, to which <see cref="_Sc_AchievmentsManager"/> applies its rules.</summary>
public sealed class _Sc_RealAchievementsToSave()
    : AchievementHolder<_Sc_RealAchievementsToSave>("real.krvn", "_Sc_RealAchievementsData")
{
    protected override string MemberName(string name) => name + "N";
}
