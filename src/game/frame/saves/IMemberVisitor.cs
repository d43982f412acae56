namespace Korvan.Game;

/// <summary>Reads or overwrites the values of an <see cref="ISaved"/>.</summary>
public interface IMemberVisitor
{
    /// <summary>Visits a string, an int, a float, a bool or an array of one of the last three.</summary>
    /// <param name="name">The name written in the file. It is part of the format, misspellings included.</param>
    void Member<T>(string name, ref T value);
}
