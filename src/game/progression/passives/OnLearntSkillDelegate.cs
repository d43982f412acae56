namespace Korvan.Game;

/// <summary>Announces each passive that is learnt.</summary>
public static class OnLearntSkillDelegate
{
    public static event Action<_Sc_passiveAsset>? onLearntSkill;

    public static void LearnedSkill(_Sc_passiveAsset passive) => onLearntSkill?.Invoke(passive);
}
