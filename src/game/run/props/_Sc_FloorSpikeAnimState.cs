namespace Korvan.Game;

/// <summary>Drives the look of floor spikes: they shake as they move, and raise dust at the top.</summary>
public sealed class _Sc_FloorSpikeAnimState : Component
{
    public const int Rising = 0;
    public const int Sinking = 1;
    public const int Up = 2;
    public const int Down = 3;

    private static readonly string[] Parameters = ["open", "close", "idleUp", "idleDown"];

    /// <summary>How long a move takes.</summary>
    public float delayIdle = 0.267f;
    public bool canShake = true;
    public float shakeStrenght = 1;
    public int vibrato = 10;
    public float randomness = 90;
    public bool fadeShake;
    public bool isBig;

    private Sequence settling;

    public void setState(int state)
    {
        if (state is < Rising or > Down)
            return;
        Require<Animator>().SetOnly(Parameters[state], Parameters);
        if (state is Up or Down)
            return;
        if (canShake)
            Entity.ShakePosition(delayIdle, shakeStrenght, vibrato, randomness, fadeOut: fadeShake);
        settling.Stop();
        settling = RunAfter(delayIdle, state == Rising ? ReachTop : () => setState(Down));
    }

    private void ReachTop()
    {
        Effects.PlayAt(isBig ? EffectTags.S106SpikeSmokeBig : EffectTags.S106SpikeSmoke, Entity[0]);
        setState(Up);
    }
}
