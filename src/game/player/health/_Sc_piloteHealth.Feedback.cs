namespace Korvan.Game;

public sealed partial class _Sc_piloteHealth
{
    private const float BlinkTime = 0.1f;
    private const float ClippingTime = 0.1f;

    public _Sc_audioEvent? hitSound;
    public Template? dotFeedback;
    public Template? stunFeedback;
    public Entity feedbackSpawnPoint = null!;
    public bool isBlinking;

    private Sequence invincibility;
    private Sequence blinking;

    internal static _Sc_DamageBorderScreen? Border => Scene.Find<_Sc_DamageBorderScreen>();

    /// <summary>Shows a hit and starts the grace that follows it. Within that grace it does nothing.</summary>
    public void sendPlayerDamageFeedBack(bool isDotReceived, bool isStunReceived, bool isShield)
    {
        if (isInFrameInvincible)
            return;
        switchInvincibility();
        playHitSound();
        Hub.Get<_Sc_PlayerHitFeedback>()?.FeedBcakCall(fromKorvan: false, isShield);
        Animation.changeHitBool(true);
        FlashBorder(isShield);
        if (_Sc_energieRobot.currentEnergy > 0 && (isDotReceived || isStunReceived))
            (isDotReceived ? dotFeedback : stunFeedback)?.Spawn(
                feedbackSpawnPoint.Position,
                feedbackSpawnPoint.Angle,
                Hub.Entity
            );
        if (!isDead && PilotIsActive)
        {
            isBlinking = true;
            blinking.Stop();
            blinking = Run(meshBlinking());
        }
        Hub.SpoilPerfect();
        AvengeHit();
    }

    public void playHitSound() => hitSound.PlayOn(Get<SoundSource>());

    public void sendScreenshake() => Hub.Require<_Sc_PlayerHitFeedback>().sendScreenshake();

    public void switchInvincibility()
    {
        isInFrameInvincible = true;
        invincibility.Stop();
        invincibility = Run(InvincibilityTimer());
    }

    /// <summary>Shows the pilot, as a run starts.</summary>
    public void resetMesh()
    {
        Hub.sc_switch.charActif = Sc_Switch.Pilot;
        forceSetMesh(_Sc_playerAnimState.PilotMesh);
        Animation.SetGunPos(_Sc_playerAnimState.PilotMesh);
        Animation.changeHitBool(false);
    }

    /// <param name="charIndex">1 shows the pilot and 2 the Korvan.</param>
    public void forceSetMesh(int charIndex)
    {
        isBlinking = false;
        blinking.Stop();
        Animation.SetCharacterMesh(charIndex);
    }

    private void FlashBorder(bool isShield)
    {
        if (Border is not { } border)
            return;
        if (CurrentHealth == 1 && currentShield < 1)
            border.closeDeathFeedback();
        else if (CurrentHealth > 1 || (CurrentHealth == 1 && isShield))
            border.damageFeedBack(isShield);
    }

    private IEnumerator<Wait> InvincibilityTimer()
    {
        yield return Wait.Seconds(invincibiltyTime);
        isInFrameInvincible = isBlinking = false;
        Run(ResetCollider());
    }

    private static IEnumerator<Wait> ResetCollider()
    {
        Hub.isClipping = true;
        yield return Wait.Seconds(ClippingTime);
        Hub.isClipping = false;
    }

    private IEnumerator<Wait> meshBlinking()
    {
        while (isBlinking && !isDead && PilotIsActive)
        {
            Blink(shown: false);
            yield return Wait.Seconds(BlinkTime);
            Blink(shown: true);
            yield return Wait.Seconds(BlinkTime);
        }
    }

    private static void Blink(bool shown)
    {
        if (!PilotIsActive)
            return;
        Animation.Figure.Rig.Renderer.Enabled = shown;
        if (!Animation.isInTutorial)
            Animation.showGun(shown && !Hub.sc_dash.dashing);
    }
}
