namespace Korvan.Game;

/// <summary>Plays sounds on pooled emitters, for everything that has no source of its own.</summary>
public sealed class _Sc_UiSoundsPlayer : SurvivingSingleton<_Sc_UiSoundsPlayer>
{
    private static _Sc_audioPooler? audioHolderPooler;

    public _Sc_simpleAudioEvent? CtReloadSound;
    public _Sc_simpleAudioEvent? CtReloadOffSound;
    public _Sc_simpleAudioEvent? PuceEquipSound;
    public _Sc_simpleAudioEvent? PuceRemoveSound;
    public _Sc_simpleAudioEvent? WeaponUpgradeStart;
    public _Sc_simpleAudioEvent? WeaponUpgradeCharge;
    public _Sc_simpleAudioEvent? WeaponUpgradeEnd;
    public _Sc_simpleAudioEvent? WeaponUpgradeCritic;
    public _Sc_simpleAudioEvent? WeaponUpgradeFailed;
    public _Sc_simpleAudioEvent? WeaponUpgradeFailed2;
    public _Sc_simpleAudioEvent? UIclick;
    public _Sc_simpleAudioEvent? ComposUpEquip;
    public _Sc_simpleAudioEvent? ComposUpUnlockOpen;
    public _Sc_simpleAudioEvent? ComposUpUnlockLaunch;

    /// <summary>Returns the holder that plays the sound, or null if there is no sound or no sound player.</summary>
    /// <param name="useDistance">Whether it fades with distance, or is heard alike everywhere.</param>
    /// <param name="specialSpeed">Whether <paramref name="speed"/> replaces the event's own pitch.</param>
    public static _Sc_audioHolder? Play(
        _Sc_audioEvent? audio,
        Vector2 position,
        float lifetime,
        bool useDistance,
        bool specialSpeed = false,
        float speed = 1
    )
    {
        if (audio == null || audioHolderPooler == null)
            return null;
        var emitter = audioHolderPooler.GetPooledObject();
        emitter.Active = true;
        var holder = emitter.Require<_Sc_audioHolder>();
        holder.ManualStart(audio, lifetime, useDistance, specialSpeed, speed);
        holder.setTransform(position);
        return holder;
    }

    /// <summary>Plays a flat sound at a given pitch, and returns its source so that it can be stopped early.</summary>
    public static SoundSource? Play(_Sc_audioEvent? audio, float pitch) =>
        Play(
            audio,
            Vector2.Zero,
            _Sc_audioHolder.DefaultLifetime,
            useDistance: false,
            specialSpeed: true,
            pitch
        )?.myAudioSource;

    public void Play(_Sc_audioEvent? audio) => audio.PlayFlat();

    public void playCtReload() => Play(CtReloadSound);

    public void playCtReloadOff() => Play(CtReloadOffSound);

    public void playPuceEquip() => Play(PuceEquipSound);

    public void playPuceRemove() => Play(PuceRemoveSound);

    public void playWeaponUpgradeStart() => Play(WeaponUpgradeStart);

    public void playWeaponUpgradeCharge() => Play(WeaponUpgradeCharge);

    public void playWeaponUpgradeEnd() => Play(WeaponUpgradeEnd);

    public void playWeaponUpgradeCritic() => Play(WeaponUpgradeCritic);

    public void playWeaponUpgradeFailed()
    {
        Play(WeaponUpgradeFailed);
        Play(WeaponUpgradeFailed2);
    }

    public void playUIclick() => Play(UIclick);

    public void playComposUpEquip() => Play(ComposUpEquip);

    public void playComposUpUnlockOpen() => Play(ComposUpUnlockOpen);

    public void playComposUpUnlockLaunch() => Play(ComposUpUnlockLaunch);

    protected override void OnInstanceCreated() => audioHolderPooler = Require<_Sc_audioPooler>();
}
