namespace Korvan.Engine;

/// <summary>Which way a particle's picture is turned, before its own angle and spin.</summary>
public enum ParticleFacing
{
    /// <summary>Upright on the screen, however the emitter is turned.</summary>
    Upright,

    /// <summary>Turned and mirrored with the emitter.</summary>
    Emitter,

    /// <summary>Pointing the way it was thrown.</summary>
    Outward,

    /// <summary>Lying on the floor: it turns flat, and is squashed by <see cref="Engine.Emitter.Flatten"/>.</summary>
    Floor,
}
