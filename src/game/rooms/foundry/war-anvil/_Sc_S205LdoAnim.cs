namespace Korvan.Game;

/// <summary>Animates the drop hammer.</summary>
public sealed class _Sc_S205LdoAnim() : MachineDriver("idleOff", "active", "idleOn")
{
    public const int Working = 1;

    public float shakeDuration = 2;
    public float shakeStrenght = 0.5f;
    public int shakeVibrato = 10;
    public float shakeRandomness = 90;

    public override void setstate(int state)
    {
        base.setstate(state);
        if (state == Working)
            shake();
    }

    public void shake() => Entity.ShakePosition(shakeDuration, shakeStrenght, shakeVibrato, shakeRandomness);

    public void backToIdle(float waitTime) => backToIdle(NumberOf("idleOff"), waitTime);
}
