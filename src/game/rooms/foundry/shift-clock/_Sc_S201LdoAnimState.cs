namespace Korvan.Game;

/// <summary>Moves the clock's needle, an eighth at a time.</summary>
public sealed class _Sc_S201LdoAnimState()
    : MachineDriver(
        "idleOff",
        "eighth1",
        "eighth2",
        "eighth3",
        "eighth4",
        "eighth5",
        "eighth6",
        "eighth7",
        "eighth8",
        "idleOn"
    )
{
    public const int Eighths = 8;

    public float shakeDuration = 0.15f;
    public float shakeStrenght = 0.5f;
    public int shakeVibrato = 10;
    public float shakeRandomness = 90;
    public Entity dial = null!;

    /// <summary>Turned as the needle is after each eighth.</summary>
    public List<Entity> rotationAnchors = [];

    public override void setstate(int state)
    {
        base.setstate(state);
        if (state is < 1 or > Eighths)
            return;
        shake();
        spawnNeedle(state - 1);
    }

    public void shake()
    {
        Effects.Play(EffectTags.S201LdoFx, Position);
        Entity.ShakePosition(shakeDuration, shakeStrenght, shakeVibrato, shakeRandomness);
        Quake.Shake(0.15f, 1.2f, vibrato: 10);
    }

    public void spawnNeedle(int index) =>
        Effects.Play(EffectTags.S201NeedleFx, dial.Position, rotationAnchors[index].Angle);
}
