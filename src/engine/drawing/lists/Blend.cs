namespace Korvan.Engine;

/// <summary>How a picture meets what is behind it. Mixing the two costs nothing.</summary>
public enum Blend : byte
{
    Normal,

    /// <summary>Adds its light and hides nothing.</summary>
    Additive,
}
