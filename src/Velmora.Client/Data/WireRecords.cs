using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Velmora;

/// <summary>Records whose public fields are named as the words on the wire, so that a reply can fill them.</summary>
public static class WireRecords
{
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> fields = [];

    /// <summary>
    /// Takes over what the reply says; the other fields stay. Fields are texts, numbers, switches, enumerations, further
    /// records and lists of all these; any other throws, whatever the reply says. A list is taken over as a whole.
    /// </summary>
    public static void Fill(this JSONNode p_reply, object p_record)
    {
        foreach (var field in fields.GetOrAdd(p_record.GetType(), FieldsOf))
        {
            if (p_reply[field.Name] is { Exists: true } value)
            {
                field.SetValue(p_record, Read(value, field.FieldType, field.GetValue(p_record)));
            }
        }
    }

    private static FieldInfo[] FieldsOf(Type p_record)
    {
        var all = p_record.GetFields(BindingFlags.Instance | BindingFlags.Public);
        return Array.Find(all, field => !CanRead(field.FieldType)) is { } strange
            ? throw new NotSupportedException($"{p_record.Name}.{strange.Name} is a {strange.FieldType}, which no reply can fill.")
            : all;
    }

    private static bool CanRead(Type p_type) =>
        p_type.IsEnum
        || Type.GetTypeCode(p_type) is TypeCode.String or TypeCode.Int32 or TypeCode.Int64 or TypeCode.Single
            or TypeCode.Double or TypeCode.Boolean
        || (IsList(p_type)
            ? CanRead(p_type.GenericTypeArguments[0])
            : !p_type.IsAssignableTo(typeof(IEnumerable)) && p_type.GetConstructor([]) is not null);

    private static bool IsList(Type p_type) => p_type.IsGenericType && p_type.GetGenericTypeDefinition() == typeof(List<>);

    private static object Read(JSONNode p_value, Type p_type, object? p_before) => Type.GetTypeCode(p_type) switch
    {
        _ when p_type.IsEnum => WireWords.Read(p_type, p_value),
        TypeCode.String => (string)p_value,
        TypeCode.Int32 => (int)p_value,
        TypeCode.Int64 => (long)p_value,
        TypeCode.Single => (float)(double)p_value,
        TypeCode.Double => (double)p_value,
        TypeCode.Boolean => (bool)p_value,
        _ when IsList(p_type) => ReadList(p_value, p_type),
        _ => ReadRecord(p_value, p_before ?? Activator.CreateInstance(p_type)!),
    };

    private static IList ReadList(JSONNode p_value, Type p_type)
    {
        var list = (IList)Activator.CreateInstance(p_type)!;
        foreach (var element in p_value)
        {
            list.Add(Read(element, p_type.GenericTypeArguments[0], p_before: null));
        }

        return list;
    }

    private static object ReadRecord(JSONNode p_value, object p_record)
    {
        p_value.Fill(p_record);
        return p_record;
    }
}
