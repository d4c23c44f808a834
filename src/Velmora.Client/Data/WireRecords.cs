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

    private static object Read(JSONNode p_value, Type p_type, object? p_before)
    {
        if (p_type == typeof(string))
        {
            return (string)p_value;
        }

        if (p_type == typeof(int))
        {
            return (int)p_value;
        }

        if (p_type == typeof(double))
        {
            return (double)p_value;
        }

        if (p_type == typeof(bool))
        {
            return (bool)p_value;
        }

        if (p_type.IsEnum)
        {
            return Enum.IsDefined(p_type, (string)p_value) ? Enum.Parse(p_type, p_value) : Enum.ToObject(p_type, 0);
        }

        var made = (p_type.IsAssignableTo(typeof(IList)) ? null : p_before) ?? Activator.CreateInstance(p_type)!;
        if (made is IList list)
        {
            foreach (var element in p_value)
            {
                list.Add(Read(element, p_type.GenericTypeArguments[0], p_before: null));
            }
        }
        else
        {
            p_value.Fill(made);
        }

        return made;
    }
}
