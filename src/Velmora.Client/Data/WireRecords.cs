using System.Collections;

namespace Velmora;

/// <summary>Records whose public fields are named as the words on the wire, so that a reply can fill them.</summary>
public static class WireRecords
{
    /// <summary>
    /// Takes over what the reply says; the other fields stay. Fields are texts, numbers, switches, enumerations, further
    /// records and lists of all these. A list is taken over as a whole.
    /// </summary>
    public static void Fill(this JSONNode p_reply, object p_record)
    {
        foreach (var field in p_record.GetType().GetFields())
        {
            if (p_reply[field.Name] is { Exists: true } value)
            {
                field.SetValue(p_record, Read(value, field.FieldType, field.GetValue(p_record)));
            }
        }
    }

    private static object Read(JSONNode p_value, Type p_type, object? p_before) => Type.GetTypeCode(p_type) switch
    {
        _ when p_type.IsEnum => Enum.IsDefined(p_type, (string)p_value) ? Enum.Parse(p_type, p_value) : Enum.ToObject(p_type, 0),
        TypeCode.String => (string)p_value,
        TypeCode.Int32 => (int)p_value,
        TypeCode.Double => (double)p_value,
        TypeCode.Boolean => (bool)p_value,
        _ when p_type.IsAssignableTo(typeof(IList)) => ReadList(p_value, p_type),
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
