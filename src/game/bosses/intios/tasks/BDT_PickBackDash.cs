namespace Korvan.Game;

/// <summary>Picks the first open back-dash, if there is one.</summary>
public sealed class BDT_PickBackDash : BackDashTask
{
    protected override bool Holds()
    {
        TryPickBackDash();
        return true;
    }
}
