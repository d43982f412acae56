namespace Korvan.Game;

/// <summary>The prototype character Tony.</summary>
public sealed class Char_Tony : Char_BaseClass;
