namespace Korvan.Game;

/// <summary>The notice that stays up while a skill point is waiting to be spent.</summary>
public sealed class _Sc_levelUpNotif : Singleton<_Sc_levelUpNotif>
{
    public _Sc_notificationsAnimation _sc_notificationsAnimation = null!;

    /// <summary>What the tutorial's pointer shows.</summary>
    public Entity pointerTarget = null!;

    public void DisplayLevelUp() => _sc_notificationsAnimation.openAnim();

    public void closeAnim() => _sc_notificationsAnimation.closeAnim();

    public void ReOpenAnim() => _sc_notificationsAnimation.ReOpenAnim();

    public void endAnim() => _sc_notificationsAnimation.endAnim();
}
