namespace Korvan.Game;

/// <summary>Marks where a speaker's voice would sound. Lines are silent.</summary>
public sealed class _Sc_dialogueSound : Component;
