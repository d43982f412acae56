namespace Korvan.Game;

/// <summary>Plays a sound at its place after a delay.</summary>
public sealed class _Sc_PlaySound : Component
{
    public _Sc_simpleAudioEvent? soundToPlay;
    public float delay;

    public void ManualStart() => RunAfter(delay, () => soundToPlay.PlayAt(Position));
}
