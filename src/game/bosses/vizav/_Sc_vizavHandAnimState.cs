namespace Korvan.Game;

/// <summary>The animation states and sounds of a hand that comes out of a portal.</summary>
public sealed class _Sc_vizavHandAnimState() : BossDriver("spawn", "idle", "death", "idlePortal")
{
    private const float SoundSeconds = 15;

    public _Sc_audioEvent? handSpawnSound;
    public _Sc_audioEvent? handSpawnSound2;
    public _Sc_audioEvent? handDeathSound;

    public override void setState(int state)
    {
        base.setState(state);
        if (state == HandStates.Spawn)
        {
            handSpawnSound.PlayAt(Position, SoundSeconds);
            handSpawnSound2.PlayAt(Position, SoundSeconds);
        }
        else if (state == HandStates.Death)
        {
            handDeathSound.PlayAt(Position, SoundSeconds);
        }
    }
}
