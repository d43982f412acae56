namespace Korvan.Engine;

/// <summary>Something that a source asked for during the frame, kept until the frame ends.</summary>
internal readonly record struct VoiceOrder(
    VoiceOrderKind Kind,
    SoundSource Source,
    SoundClip? Clip = null,
    bool Loops = false,
    SoundSource? Leader = null
);
