namespace Korvan.Game;

/// <summary>Announces each passive that is learnt.</summary>
public static class OnLearntSkillDelegate
{
    public static event Action<_Sc_passiveScriptableObj>? onLearntSkill;

    public static void LearnedSkill(_Sc_passiveScriptableObj passive) => onLearntSkill?.Invoke(passive);
}
