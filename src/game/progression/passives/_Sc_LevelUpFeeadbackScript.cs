namespace Korvan.Game;

/// <summary>The burst and the sound of learning a passive, in the colour of its branch.</summary>
public sealed class _Sc_LevelUpFeeadbackScript : Component
{
    public _Sc_simpleAudioEvent? unlockSurvivalPassiveSound;
    public _Sc_simpleAudioEvent? unlockAttackPassiveSound;
    public _Sc_simpleAudioEvent? unlockEnergyPassiveSound;

    public void callFeeadback(int branch) => RunAfter(0.3f, () => Play(branch));

    private void Play(int branch)
    {
        var (effect, sound) = branch switch
        {
            Passive.SurvivalBranch => (EffectTags.PassivePickedPurpleFx, unlockSurvivalPassiveSound),
            Passive.AttackBranch => (EffectTags.PassivePickedRedFx, unlockAttackPassiveSound),
            _ => (EffectTags.PassivePickedBlueFx, unlockEnergyPassiveSound),
        };
        sound.PlayFlat();
        Effects.PlayOn(effect, Entity);
    }
}
