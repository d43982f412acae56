namespace Korvan.Game;

/// <summary>Drives the totem's animator.</summary>
public sealed class _Sc_TotemAnimator : Component
{
    public const int Spawn = 0;
    public const int Charging = 2;
    private static readonly string[] Flags = ["spawn", "idle", "active", "death"];

    public Animator myAnimator = null!;

    public void setState(int state)
    {
        StateFlags.Raise(myAnimator, Flags, state);
        Log.Info("TotemAnim_ " + string.Join(" ", Flags.Select(myAnimator.GetBool)));
    }

    public void resetStates()
    {
        foreach (string flag in Flags)
            myAnimator.SetBool(flag, false);
    }
}
