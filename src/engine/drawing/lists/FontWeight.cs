namespace Korvan.Engine;

/// <summary>The weights that the typeface comes in.</summary>
public enum FontWeight : byte
{
    Regular,
    Medium,
    SemiBold,
    Bold,
}
