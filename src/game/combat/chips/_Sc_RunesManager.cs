namespace Korvan.Game;

/// <summary>Marks the rest of a wave with runes and drops a sword on each, one volley at a time.</summary>
public sealed class _Sc_RunesManager : Singleton<_Sc_RunesManager>
{
    private const float StrikeSoundPause = 1.5f;
    private const float StandingTime = 0.7f;

    /// <summary>Seconds from the runes to the strike.</summary>
    public float runeDelay = 1;
    public float damageMultiplier = 3;

    /// <summary>Runes notice by their own circle that they have reached their enemy.</summary>
    public bool useSecondaryColl;
    public _Sc_audioEvent? runeStartSound;
    public _Sc_audioEvent? runeSpawnSound;

    public readonly List<_Sc_RunePrefab> runes = [];

    private bool isRunning;
    private bool canPlaySound = true;

    public void createList(
        _Sc_CharaHealthOpti? enmSource,
        float damagesSent,
        _Sc_piloteHealth? pilotSent,
        bool homingSent
    )
    {
        if (isRunning || enmSource == null)
            return;
        isRunning = true;
        foreach (var enemy in enmSource.LivingWaveMates())
        {
            if (
                Effects.Place<_Sc_RunePrefab>(EffectTags.RunePucePrefab, enemy.Position, enemy.Entity.Angle)
                is not { } rune
            )
                continue;
            rune.enm = enemy.Entity;
            runes.SetListed(rune, true);
        }
        Run(Volley(damagesSent * damageMultiplier, homingSent));
    }

    private IEnumerator<Wait> Volley(float damage, bool homing)
    {
        foreach (var rune in runes)
        {
            rune.setSats(rune.enm, homing);
            rune.Sword.setStats(damage, Sc_Cerveau.instance._sc_piloteHealth);
            rune.manualStart();
        }
        if (runes.Count > 0)
            runeStartSound.PlayAt(runes[0].Position);
        yield return Wait.Seconds(runeDelay);
        foreach (var rune in runes)
        {
            rune.callFx();
            rune.ActivateRune();
            PlayStrikeSound(rune.Position);
        }
        yield return Wait.Seconds(_Sc_RunePrefab.FallTime);
        _Sc_screenShakeTween.instance.Shake(0.1f, 2.5f);
        yield return Wait.Seconds(StandingTime);
        foreach (var rune in runes)
        {
            rune._runeAnimState.setRuneState(_Sc_SwordRuneAnimState.Closing);
            rune._runeAnimState.setSwordState(_Sc_SwordRuneAnimState.Closing);
            rune.callFxVanish();
        }
        yield return Wait.Seconds(_Sc_SwordRuneAnimState.CloseTime);
        foreach (var rune in runes)
            rune.desactivateRune();
        runes.Clear();
        isRunning = false;
    }

    private void PlayStrikeSound(Vector2 position)
    {
        if (!canPlaySound)
            return;
        canPlaySound = false;
        runeSpawnSound.PlayAt(position);
        RunAfter(StrikeSoundPause, () => canPlaySound = true);
    }
}
