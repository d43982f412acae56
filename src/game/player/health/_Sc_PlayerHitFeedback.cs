namespace Korvan.Game;

/// <summary>What the screen does when either body is hit: it shakes, stops for a moment and flashes.</summary>
public sealed class _Sc_PlayerHitFeedback : PlayerPart
{
    private const float KorvanAberration = 0.25f;
    private const float TutorialAberration = 0.05f;

    public float chromaticAberrationTime;

    /// <summary>In real seconds.</summary>
    public float timeHitStopPlayer;
    public bool hasHitFx = true;

    public void FeedBcakCall(bool fromKorvan, bool isShield)
    {
        sendScreenshake();
        sendHitStop();
        if (hasHitFx)
            Effects.PlayAt(isShield && !fromKorvan ? EffectTags.HitPlayerShield : EffectTags.HitPlayer, Entity);
        if (_Sc_PostProcessEffectsManager.Exists)
            Run(chromaticAberationTimer(_Sc_PostProcessEffectsManager.instance._volume, fromKorvan));
    }

    public void sendScreenshake() =>
        _Sc_screenShakeTween.instance.Shake(0.15f, force: 2.75f, vibrato: 100, shakeTrueCam: true);

    public void sendHitStop()
    {
        if (_Sc_hitStop.Exists)
            _Sc_hitStop.instance.hitStop(timeHitStopPlayer, "player", fromHitPlayer: true);
    }

    private IEnumerator<Wait> chromaticAberationTimer(PostEffects volume, bool iskorvan)
    {
        volume.Aberration.Value = volume.Grain.Value = 1;
        yield return Wait.Seconds(chromaticAberrationTime);
        volume.Aberration.Value =
            iskorvan ? KorvanAberration
            : _Sc_roundManager.InTutorial ? TutorialAberration
            : 0;
        volume.Grain.Value = 0;
    }
}
