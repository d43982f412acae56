using System.Formats.Nrbf;

namespace Korvan.Game;

/// <summary>Reads a record from an MS-NRBF stream that may be damaged or hostile.</summary>
public static class RecordReader
{
    /// <summary>
    /// Reads the members of <paramref name="defaults"/> by name. Absent ones keep their default, and short arrays are
    /// padded to its length.
    /// </summary>
    /// <exception cref="InvalidDataException">The bytes are not a record of that class.</exception>
    public static SaveRecord Read(byte[] bytes, SaveRecord defaults)
    {
        try
        {
            var stored = NrbfDecoder.DecodeClassRecord(new MemoryStream(bytes));
            if (stored.TypeName.FullName != defaults.ClassName)
                throw new InvalidDataException($"It does not hold a {defaults.ClassName}.");
            return defaults with { Members = [.. defaults.Members.Select(member => ReadMember(stored, member))] };
        }
        catch (Exception error) when (error is not (InvalidDataException or OutOfMemoryException))
        {
            // The decoder reports damage through many unrelated exceptions, some only when a member is read.
            throw new InvalidDataException(error.Message, error);
        }
    }

    private static SaveRecord.Member ReadMember(ClassRecord stored, SaveRecord.Member member)
    {
        object? value = (stored.HasMember(member.Name) ? stored.GetRawValue(member.Name) : null) switch
        {
            null => member.Value,
            SZArrayRecord<int> array => Padded(array, member),
            SZArrayRecord<float> array => Padded(array, member),
            SZArrayRecord<bool> array => Padded(array, member),
            var other => other,
        };
        if (value != null && value.GetType() != member.Type)
            throw new InvalidDataException($"Its member {member.Name} is not a {member.Type.Name}.");
        return member with { Value = value };
    }

    private static T[] Padded<T>(SZArrayRecord<T> stored, SaveRecord.Member member)
        where T : struct
    {
        // A copy, since two members of the stream may refer to one array.
        var padded = new T[Math.Max(stored.Length, (member.Value as Array)?.Length ?? 0)];
        stored.GetArray(allowNulls: false).CopyTo(padded, 0);
        return padded;
    }
}
