namespace Korvan.Game;

/// <summary>An object whose state is kept in a save file. A new one holds the defaults.</summary>
public interface ISaved
{
    /// <summary>The class name written in the file. It is part of the format.</summary>
    string RecordName { get; }

    /// <summary>Shows each saved value, in file order. The one list serves both saving and loading.</summary>
    void VisitMembers(IMemberVisitor visitor);
}
