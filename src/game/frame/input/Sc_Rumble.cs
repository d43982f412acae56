namespace Korvan.Game;

/// <summary>Makes the pads vibrate. Rapid fire does not restart its rumble at every shot.</summary>
public sealed class Sc_Rumble : Singleton<Sc_Rumble>
{
    private const int FireMotor = 1;
    private const float RestAfterFire = 0.1f;

    public bool m_UseRumble = true;

    private bool isRunning;

    public void Rumble(int motorIndex, float motorLevel, float duration)
    {
        if (m_UseRumble)
            Input.Rumble(motorIndex, motorLevel, duration);
    }

    /// <summary>The rumble of a weapon firing.</summary>
    public void Rumble2(float rumbleStrenght, float duration, bool fromBullet)
    {
        if (!m_UseRumble || (isRunning && fromBullet))
            return;
        Input.Rumble(FireMotor, rumbleStrenght, duration);
        isRunning = true;
        RunAfter(duration + RestAfterFire, () => isRunning = false);
    }
}
