namespace Korvan.Game;

/// <summary>Drives the totem's animator.</summary>
public sealed class _Sc_TotemAnimator() : StateDriver("spawn", "idle", "active", "death")
{
    public const int Spawn = 0;
    public const int Charging = 2;

    public override void setState(int state)
    {
        base.setState(state);
        if (App.IsDeveloper)
            Log.Info("TotemAnim_ " + string.Join(" ", Parameters.Select((_, index) => index == State)));
    }

    public void resetStates() => setAllFalse();
}
