namespace Korvan.Content;

/// <summary>The layers of one biome's music, all of one length, and the piece that takes the base's place for its boss.</summary>
public sealed record BiomeMusic(
    _Sc_simpleAudioEvent Base,
    _Sc_simpleAudioEvent Percussion,
    _Sc_simpleAudioEvent Combat,
    _Sc_simpleAudioEvent Boss,
    _Sc_simpleAudioEvent Shop,
    _Sc_simpleAudioEvent BossTheme
)
{
    public IEnumerable<_Sc_simpleAudioEvent> All => [Base, Percussion, Combat, Boss, BossTheme, Shop];
}
