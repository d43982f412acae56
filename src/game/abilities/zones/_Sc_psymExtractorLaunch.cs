namespace Korvan.Game;

/// <summary>Sets down a psym extractor where the player stands.</summary>
public sealed class _Sc_psymExtractorLaunch : Component
{
    public float psymExtGainPerTarget;

    public void launch(_Sc_tacticalAbilityLauncher abilityLauncher)
    {
        if (Effects.Place<_Sc_PsymExtractor>(EffectTags.PsymExPref, Position) is not { } extractor)
            return;
        extractor.manualStart(psymExtGainPerTarget);
        abilityLauncher.reduceNumberOfUse(infiniteUses: false);
    }
}
