namespace Korvan.Game;

/// <summary>Punches the scale of a skeleton, whichever way it faces.</summary>
public sealed class BDT_PunchScale : PunchTask
{
    protected override bool Holds()
    {
        Punch();
        return true;
    }
}
