namespace Korvan.Game;

public sealed partial class _Sc_piloteHealth
{
    private const float DeathStun = 10;
    private const float GameOverDelay = 1;
    private const float SilenceDelay = 2.7f;

    private static readonly Wait LastBreath = Wait.Seconds(0.1f);

    public _Sc_audioEvent? deathSound;
    public float deathHitStopTimePlayer;

    /// <summary>The orbs of the gravity ability, which a reset destroys.</summary>
    public Entity? gravOrbes;

    private Sequence silence;

    public void KillChara()
    {
        if (_Sc_roundManager.InTutorial)
            Respawn();
        else if (!isDead && !godMode)
            Die();
    }

    /// <summary>Marks the pilot dead a moment later, without any of a death's effects.</summary>
    public IEnumerator<Wait> waitIsDead()
    {
        yield return LastBreath;
        isDead = true;
    }

    /// <summary>Only lets that same moment pass.</summary>
    public IEnumerator<Wait> blockHitWhenDead()
    {
        yield return LastBreath;
    }

    /// <summary>Full hearts and no shields. A new run also gets the first maximum back; the tutorial keeps its own.</summary>
    public void Resethealth()
    {
        silence.Stop();
        if (gravOrbes != null)
            gravOrbes.Destroy();
        if (!_Sc_roundManager.InTutorial)
            maxhealth = templateMaxHealth;
        CurrentHealth = maxhealth;
        currentShield = 0;
        isInvincible = false;
        Hearts.resetUi();
        Hearts.Init(maxhealth, CurrentHealth, currentShield);
    }

    private static void Halt()
    {
        Hub.StopMove();
        Hub.sc_dash.stopDashDeath();
    }

    private void Respawn()
    {
        isInvincible = isInFrameInvincible = true;
        Halt();
        Hub.forceInfiniteStun();
        _Sc_PlayerRespawnManager.instance.Respawn(Animation, Border!);
    }

    private void Die()
    {
        Rumble(rumbleHitStrenght, rumbleHitTime);
        _Sc_Chronometre.instance.CanRun = false;
        _Sc_KorvansExperience.instance.canrun = false;
        Halt();
        Hub.Stun(DeathStun);
        forceSetMesh(Hub.sc_switch.charActif + 1);
        Animation.deathAnim();
        Run(HoldDeadlyBlow());
        playDeathSound();

        CurrentHealth = 0;
        isDead = isInvincible = true;
        switchInvincibility();
        PauseMenu.instance.uiDesactivation();
        _Sc_camera.instance.deathZoom();
        if (_Sc_HealthBossDisplay.Exists)
            _Sc_HealthBossDisplay.instance.updatePoisonStack(0, clean: true);
        Hub.Require<_Sc_DeathCount>().currentCharaAlive--;
        _Sc_DataToSave.instance.deathNumber++;
        _Sc_EnemiesUIManager.instance.desactivateAll();
        Run(delayGameOver());
    }

    /// <summary>Stops time for longer than any other hit does. That hit's own stop comes first, and would swallow this one.</summary>
    private IEnumerator<Wait> HoldDeadlyBlow()
    {
        while (_Sc_hitStop.instance.waiting)
            yield return Wait.Frame;
        _Sc_hitStop.instance.hitStop(deathHitStopTimePlayer, "pilot", fromHitPlayer: true);
    }

    private static IEnumerator<Wait> delayGameOver()
    {
        yield return Wait.Seconds(GameOverDelay);
        _Sc_roundManager.instance.GameOver(victory: false);
    }

    private void playDeathSound()
    {
        deathSound.PlayOn(Get<SoundSource>());
        silence = RunAfter(SilenceDelay, CutEffects);
    }

    private void CutEffects()
    {
        // The end screen stops time, so this can fall due after "play again" has revived the pilot.
        if (isDead)
            _Sc_OptionsToSave.instance.CutEffectVolume();
    }
}
