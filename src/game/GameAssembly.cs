using System.Reflection;

namespace Korvan.Game;

/// <summary>Names the assembly that holds the rules, for the tools that look through it.</summary>
public static class GameAssembly
{
    public static Assembly Value => typeof(GameAssembly).Assembly;
}
