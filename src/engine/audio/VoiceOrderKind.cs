namespace Korvan.Engine;

/// <summary>What a <see cref="VoiceOrder"/> asks for.</summary>
internal enum VoiceOrderKind
{
    Play,
    OneShot,
    Stop,
    FallIn,
}
