namespace Korvan.Game;

/// <summary>A driver with a resting look, 0, and a look, 1, that passes by itself.</summary>
public abstract class PassingLookDriver(params string[] looks) : StateDriver(looks)
{
    private const float PassingSeconds = 1.1f;

    public override void setState(int state)
    {
        base.setState(state);
        if (State == 1)
            RunAfter(PassingSeconds, () => setState(0));
    }
}
