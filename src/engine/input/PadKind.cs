namespace Korvan.Engine;

/// <summary>The family of a pad, which decides the symbols on its buttons.</summary>
public enum PadKind
{
    Xbox,
    PlayStation,
}
