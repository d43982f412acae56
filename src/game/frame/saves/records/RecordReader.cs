using System.Formats.Nrbf;
using System.Reflection;

namespace Korvan.Game;

/// <summary>Reads a record from an MS-NRBF stream that may be damaged or hostile.</summary>
public static class RecordReader
{
    /// <summary>
    /// Overwrites the members of <paramref name="record"/> by name. Absent ones keep their value, and short arrays are
    /// padded to its length. After an exception the record is half read.
    /// </summary>
    /// <exception cref="InvalidDataException">The bytes are not a record of that class.</exception>
    public static T Read<T>(byte[] bytes, T record)
        where T : SaveRecord
    {
        try
        {
            var stored = NrbfDecoder.DecodeClassRecord(new MemoryStream(bytes));
            if (stored.TypeName.FullName != record.ClassName)
                throw new InvalidDataException($"It does not hold a {record.ClassName}.");
            foreach (var member in record.Members)
                member.SetValue(record, ReadMember(stored, member, member.GetValue(record)));
            return record;
        }
        catch (Exception error) when (error is not (InvalidDataException or OutOfMemoryException))
        {
            // The decoder reports damage through many unrelated exceptions, some only when a member is read.
            throw new InvalidDataException(error.Message, error);
        }
    }

    private static object? ReadMember(ClassRecord stored, FieldInfo member, object? fallback)
    {
        object? value = (stored.HasMember(member.Name) ? stored.GetRawValue(member.Name) : null) switch
        {
            null => fallback,
            SZArrayRecord<int> array => Padded(array, fallback),
            SZArrayRecord<float> array => Padded(array, fallback),
            SZArrayRecord<bool> array => Padded(array, fallback),
            var other => other,
        };
        if (value != null && value.GetType() != member.FieldType)
            throw new InvalidDataException($"Its member {member.Name} is not a {member.FieldType.Name}.");
        return value;
    }

    private static T[] Padded<T>(SZArrayRecord<T> stored, object? fallback)
        where T : struct
    {
        // A copy, since two members of the stream may refer to one array.
        var padded = new T[Math.Max(stored.Length, (fallback as Array)?.Length ?? 0)];
        stored.GetArray(allowNulls: false).CopyTo(padded, 0);
        return padded;
    }
}
