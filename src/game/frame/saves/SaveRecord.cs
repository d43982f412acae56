namespace Korvan.Game;

/// <summary>The content of one save file: a class name and its members in order.</summary>
public sealed record SaveRecord(string ClassName, IReadOnlyList<SaveRecord.Member> Members)
{
    /// <summary>One named value, which is null for an absent string or array.</summary>
    public readonly record struct Member(string Name, Type Type, object? Value);

    public static SaveRecord Of(ISaved holder)
    {
        var collector = new Collector();
        holder.VisitMembers(collector);
        return new SaveRecord(holder.RecordName, collector.Members);
    }

    /// <summary>Overwrites every saved value of a holder of the kind that this record describes.</summary>
    public void CopyTo(ISaved holder) =>
        holder.VisitMembers(new Assigner(Members.ToDictionary(member => member.Name, member => member.Value)));

    /// <summary>Lists a record's members for writing.</summary>
    private sealed class Collector : IMemberVisitor
    {
        public List<Member> Members { get; } = [];

        void IMemberVisitor.Member<T>(string name, ref T value) => Members.Add(new Member(name, typeof(T), value));
    }

    /// <summary>Gives a record's members the values that were read.</summary>
    private sealed class Assigner(Dictionary<string, object?> values) : IMemberVisitor
    {
        void IMemberVisitor.Member<T>(string name, ref T value) => value = (T)values[name]!;
    }
}
