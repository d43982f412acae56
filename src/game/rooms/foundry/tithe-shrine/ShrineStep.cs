namespace Korvan.Game;

/// <summary>One of the shrine's payments: what it costs, how the shrine then glows, and its two effects.</summary>
public sealed record ShrineStep(int Price, Color Color, float Power, _Sc_ParticleManager Fx, _Sc_ParticleManager FxEnd);
