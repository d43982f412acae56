namespace Korvan.Game;

/// <summary>The prototype character Dido.</summary>
public sealed class Char_Dido : Char_BaseClass;
