namespace Korvan.Game;

/// <summary>A component somewhere on the player, which reaches its fellows through the hub.</summary>
public abstract class PlayerPart : Component
{
    private protected static Sc_Cerveau Hub => Sc_Cerveau.instance;

    private protected static _Sc_playerAnimState Animation => Hub.sc_anim;

    private protected static bool PilotIsActive => Hub.sc_switch.IsPilot;

    private protected static bool KorvanIsActive => Hub.sc_switch.IsKorvan;

    private protected static bool InCombat => Sc_Cerveau.InCombat;

    private protected static void Shake(float duration, float force, int vibrato = 50, float randomness = 50) =>
        _Sc_screenShakeTween.instance.Shake(duration, force, vibrato, randomness);

    private protected static void Rumble(float strength, float duration) => Sc_Rumble.Hit(strength, duration);
}
