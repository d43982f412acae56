namespace Korvan.Engine;

/// <summary>How much work a camera's picture is worth.</summary>
public enum RenderQuality
{
    Full,

    /// <summary>For slow machines: a coarser light buffer, and no bloom, aberration, motion blur or distortion.</summary>
    Light,
}
