using System.Reflection;

namespace Korvan.Game;

/// <summary>The content of one save file, which is a record's public fields.</summary>
/// <remarks>
/// The name of the class and the names, types and order of its fields are the file format, misspellings included.
/// A field is a string, an int, a float, a bool or an array of one of the last three.
/// </remarks>
public abstract class SaveRecord
{
    public string ClassName => GetType().Name;

    /// <summary>The fields, in the order of their declaration.</summary>
    public FieldInfo[] Members =>
        [.. GetType().GetFields(BindingFlags.Public | BindingFlags.Instance).OrderBy(member => member.MetadataToken)];
}
