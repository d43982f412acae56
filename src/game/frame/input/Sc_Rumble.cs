namespace Korvan.Game;

/// <summary>Makes the pads vibrate. Rapid fire does not restart its rumble at every shot.</summary>
public sealed class Sc_Rumble : Singleton<Sc_Rumble>
{
    private const int HitMotor = 0;
    private const int FireMotor = 1;
    private const float RestAfterFire = 0.1f;

    public bool m_UseRumble = true;

    private bool isRunning;

    /// <summary>A pad that lies on the desk stays still.</summary>
    private static bool IsFelt => Exists && DisplayInput.instance.IsJoystick;

    /// <summary>The rumble of a hit, a death or an explosion, if a pad is what the player holds.</summary>
    public static void Hit(float strength, float duration)
    {
        if (IsFelt)
            instance.Rumble(HitMotor, strength, duration);
    }

    /// <summary>The rumble of a volley, if a pad is what the player holds.</summary>
    public static void Shot(float strength, float duration)
    {
        if (IsFelt)
            instance.Rumble2(strength, duration, fromBullet: true);
    }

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
