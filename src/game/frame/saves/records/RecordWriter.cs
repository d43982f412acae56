namespace Korvan.Game;

/// <summary>Writes a record as an MS-NRBF stream that holds that one object.</summary>
public static class RecordWriter
{
    private const string Library = "Korvan.Game, Version=0.0.0.0, Culture=neutral, PublicKeyToken=null";
    private const int RootId = 1;
    private const int NoHeaderId = -1;
    private const int MajorVersion = 1;
    private const int MinorVersion = 0;
    private const int LibraryId = 2;

    /// <summary>The byte that opens a record.</summary>
    private enum RecordType : byte
    {
        Header = 0,
        ClassWithMembersAndTypes = 5,
        String = 6,
        Reference = 9,
        Null = 10,
        End = 11,
        Library = 12,
        PrimitiveArray = 15,
    }

    /// <summary>How a member's value is stored.</summary>
    private enum MemberType : byte
    {
        Primitive = 0,
        String = 1,
        PrimitiveArray = 7,
    }

    /// <summary>The codes of the plain values.</summary>
    private enum PrimitiveType : byte
    {
        Boolean = 1,
        Int32 = 8,
        Single = 11,
    }

    public static byte[] Write(SaveRecord record)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        WriteHeader(writer);
        WriteClass(writer, record);
        foreach (var (id, array) in WriteValues(writer, record))
            WriteArray(writer, id, array);
        writer.Write((byte)RecordType.End);
        return stream.ToArray();
    }

    private static void WriteHeader(BinaryWriter writer)
    {
        Begin(writer, RecordType.Header, RootId);
        writer.Write(NoHeaderId);
        writer.Write(MajorVersion);
        writer.Write(MinorVersion);
        Begin(writer, RecordType.Library, LibraryId);
        writer.Write(Library);
    }

    private static void WriteClass(BinaryWriter writer, SaveRecord record)
    {
        var members = record.Members;
        Begin(writer, RecordType.ClassWithMembersAndTypes, RootId);
        writer.Write(record.ClassName);
        writer.Write(members.Length);
        foreach (var member in members)
            writer.Write(member.Name);
        foreach (var member in members)
            writer.Write((byte)MemberTypeOf(member.FieldType));
        foreach (var member in members.Where(member => member.FieldType != typeof(string)))
            writer.Write((byte)PrimitiveTypeOf(member.FieldType));
        writer.Write(LibraryId);
    }

    /// <summary>Returns the arrays that the values refer to, which follow the class in the stream.</summary>
    private static List<(int Id, Array Array)> WriteValues(BinaryWriter writer, SaveRecord record)
    {
        var arrays = new List<(int, Array)>();
        var stringIds = new Dictionary<string, int>(ReferenceEqualityComparer.Instance);
        int nextId = LibraryId + 1;
        foreach (object? value in record.Members.Select(member => member.GetValue(record)))
        {
            switch (value)
            {
                case null:
                    writer.Write((byte)RecordType.Null);
                    break;
                case string text when stringIds.TryGetValue(text, out int id):
                    Begin(writer, RecordType.Reference, id);
                    break;
                case string text:
                    stringIds[text] = nextId;
                    Begin(writer, RecordType.String, nextId++);
                    writer.Write(text);
                    break;
                case Array array:
                    arrays.Add((nextId, array));
                    Begin(writer, RecordType.Reference, nextId++);
                    break;
                default:
                    WritePrimitive(writer, value);
                    break;
            }
        }
        return arrays;
    }

    private static void WriteArray(BinaryWriter writer, int id, Array array)
    {
        Begin(writer, RecordType.PrimitiveArray, id);
        writer.Write(array.Length);
        writer.Write((byte)PrimitiveTypeOf(array.GetType()));
        foreach (object element in array)
            WritePrimitive(writer, element);
    }

    private static void WritePrimitive(BinaryWriter writer, object value)
    {
        if (value is bool flag)
            writer.Write(flag);
        else if (value is int whole)
            writer.Write(whole);
        else
            writer.Write((float)value);
    }

    private static void Begin(BinaryWriter writer, RecordType type, int id)
    {
        writer.Write((byte)type);
        writer.Write(id);
    }

    private static MemberType MemberTypeOf(Type type) =>
        type == typeof(string) ? MemberType.String
        : type.IsArray ? MemberType.PrimitiveArray
        : MemberType.Primitive;

    private static PrimitiveType PrimitiveTypeOf(Type type) =>
        Type.GetTypeCode(type.GetElementType() ?? type) switch
        {
            TypeCode.Boolean => PrimitiveType.Boolean,
            TypeCode.Int32 => PrimitiveType.Int32,
            TypeCode.Single => PrimitiveType.Single,
            _ => throw new NotSupportedException($"A save file cannot hold a {type.Name}."),
        };
}
